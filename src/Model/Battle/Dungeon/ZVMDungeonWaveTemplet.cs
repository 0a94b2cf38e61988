/*
 * Holds one wave of a dungeon, with the spawns of both sides and the id of the wave that follows.
 * LoadFromLUA reads the ids and the time, then fills both lists through
 * ZVMDungeonTemplet.LoadSpawns, and Validate passes the check on to each spawn.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonWaveTemplet
{
    public int m_WaveID;
    public int m_NextWaveID;

    /// <summary>Seconds until the next wave comes, whatever is left of this one.</summary>
    public float m_fNextWavetime;

    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnA = [];
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnB = [];

    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMDungeonTempletBase cZVMDungeonTempletBase)
    {
        // The spawns take the wave's id into their keys.
        cZVMLua.GetData(nameof(m_WaveID), ref m_WaveID);
        cZVMLua.GetData(nameof(m_NextWaveID), ref m_NextWaveID);
        cZVMLua.GetData(nameof(m_fNextWavetime), ref m_fNextWavetime);
        Load(nameof(m_listDungeonUnitRespawnA), m_listDungeonUnitRespawnA, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE.WAVE_DUNGEON_UNIT_RESPAWN_A);
        Load(nameof(m_listDungeonUnitRespawnB), m_listDungeonUnitRespawnB, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE.WAVE_DUNGEON_UNIT_RESPAWN_B);
        return true;

        // Reads m_WaveID when called, not when declared, so calls must stay below the line that
        // loads the id.
        void Load(string column, List<ZVMDungeonRespawnUnitTemplet> spawns, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE type) =>
            ZVMDungeonTemplet.LoadSpawns(cZVMLua, column, spawns, cZVMDungeonTempletBase, type, m_WaveID);
    }

    /// <summary>
    /// Takes the dungeon's id only so that the spawns can name it in their reports.
    /// </summary>
    public void Validate(string dungeonStrID)
    {
        m_listDungeonUnitRespawnA.ForEach(spawn => spawn.Validate(dungeonStrID));
        m_listDungeonUnitRespawnB.ForEach(spawn => spawn.Validate(dungeonStrID));
    }
}
