/*
 * Fills a dungeon from its Lua table: plain fields first, then the boss, the deployment zone, the
 * deck, the waves and the spawns of both sides. LoadSpawns does the work for each list of spawns
 * and also serves the waves, which pass their own id where the dungeon passes 0.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonTemplet
{
    const int ValidLandLevels = 3;

    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMDungeonTempletBase cZVMDungeonTempletBase)
    {
        // Must come first: the level fallback and LoadBossSpawn use fields that are read here.
        LoadFields(cZVMLua);
        if (m_BossUnitLevel == 0)
        {
            m_BossUnitLevel = cZVMDungeonTempletBase.m_DungeonLevel;
        }

        LoadBossSpawn(cZVMLua, cZVMDungeonTempletBase);
        LoadValidLand(cZVMLua, cZVMDungeonTempletBase);
        Load(nameof(m_listDungeonDeck), m_listDungeonDeck, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE.DUNGEON_DECK);
        foreach (var row in cZVMLua.OpenRows(nameof(m_listDungeonWave)))
        {
            ElementAt(m_listDungeonWave, row).LoadFromLUA(cZVMLua, cZVMDungeonTempletBase);
        }

        Load(nameof(m_listDungeonUnitRespawnA), m_listDungeonUnitRespawnA, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE.DUNGEON_UNIT_RESPAWN_A);
        Load(nameof(m_listDungeonUnitRespawnB), m_listDungeonUnitRespawnB, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE.DUNGEON_UNIT_RESPAWN_B);
        return m_bLoaded = true;

        void Load(string column, List<ZVMDungeonRespawnUnitTemplet> spawns, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE type) =>
            LoadSpawns(cZVMLua, column, spawns, cZVMDungeonTempletBase, type, waveID: 0);
    }

    internal static void LoadSpawns(
        ZVMLua lua,
        string column,
        List<ZVMDungeonRespawnUnitTemplet> spawns,
        ZVMDungeonTempletBase dungeon,
        DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE type,
        int waveID
    )
    {
        foreach (var row in lua.OpenRows(column))
        {
            var spawn = ElementAt(spawns, row);
            spawn.LoadFromLUA(lua, dungeon, type, waveID, row);
            spawn.m_WaveID = waveID;
        }
    }

    /// <summary>
    /// Rows count from 1 and must come in order, since at most one element is added. With two
    /// elements, row 3 adds a third and returns it, while row 2 returns the existing second, so a
    /// repeated load refills the same objects.
    /// </summary>
    static T ElementAt<T>(List<T> list, int row)
        where T : new()
    {
        if (list.Count < row)
        {
            list.Add(new());
        }

        return list[row - 1];
    }

    void LoadBossSpawn(ZVMLua lua, ZVMDungeonTempletBase dungeon)
    {
        if (lua.OpenTable(nameof(m_BossRespawnUnitTemplet)))
        {
            m_BossRespawnUnitTemplet.LoadFromLUA(lua, dungeon, DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE.BOSS_RESPAWN_UNIT, waveID: 0, index: 0);
            lua.CloseTable();
        }

        // Applied after the boss's own table, so that the dungeon's name for the boss wins; it
        // also applies when there is no such table.
        if (m_BossUnitChangeName.Length > 0)
        {
            m_BossRespawnUnitTemplet.m_ChangeUnitName = m_BossUnitChangeName;
        }
    }

    void LoadValidLand(ZVMLua lua, ZVMDungeonTempletBase dungeon)
    {
        // Cleared first, so that a missing list or one of the wrong length leaves null, which
        // stands for the common zone.
        m_listValidLand = null;
        if (!lua.GetDataList(nameof(m_listValidLand), out List<float> lands))
        {
            return;
        }

        // A wrong count is logged but does not fail the load.
        if (lands.Count == ValidLandLevels)
        {
            m_listValidLand = lands;
        }
        else
        {
            Log.Error($"{dungeon.DebugName} : m_listValidLand count must 3!!");
        }
    }
}
