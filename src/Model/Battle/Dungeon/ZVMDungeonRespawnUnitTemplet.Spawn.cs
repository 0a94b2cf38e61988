/*
 * Describes what one spawn brings into a dungeon: the unit with its level, skin and buffs, and the
 * timing and wave it belongs to.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDungeonRespawnUnitTemplet
{
    public ZVMDungeonEventTiming m_ZVMDungeonEventTiming = new();
    public string m_EventRespawnUnitTag = "";
    public string m_UnitStrID = "";
    public int m_UnitLevel;
    public int m_SkinID;
    public short m_UnitLimitBreakLevel;
    public List<ZVMStaticBuffData> m_listStaticBuffData = [];
    public float m_fRespawnCoolTime;

    /// <summary>0 outside waves.</summary>
    public int m_WaveID;

    /// <summary>The unit appears under this name.</summary>
    public string? m_ChangeUnitName;

    /// <summary>
    /// Unit "U1" renamed "Rex" gives "U1@Rex", and without a new name just "U1", so the same unit
    /// under two names has two keys.
    /// </summary>
    public string StrKey => string.IsNullOrEmpty(m_ChangeUnitName) ? m_UnitStrID : $"{m_UnitStrID}@{m_ChangeUnitName}";

    public bool LoadFromLUA(
        ZVMLua cZVMLua,
        ZVMDungeonTempletBase cZVMDungeonTempletBase,
        DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE eType,
        int waveID,
        int index) => throw new NotImplementedException();

    public void Validate(string dungeonStrID) => throw new NotImplementedException();
}
