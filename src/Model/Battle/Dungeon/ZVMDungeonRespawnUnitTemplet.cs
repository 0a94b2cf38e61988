namespace Veltrane.Model;

/// <summary>One spawn of a dungeon.</summary>
[TableRecord]
public sealed partial class ZVMDungeonRespawnUnitTemplet
{
    /// <summary>0 for a spawn that its dungeon could not register.</summary>
    [NotRead]
    public long m_TempletUID;

    public ZVMDungeonEventTiming m_ZVMDungeonEventTiming = new();
    public string m_EventRespawnUnitTag = "";
    public string m_UnitStrID = "";
    public int m_UnitLevel;
    public int m_SkinID;
    public short m_UnitLimitBreakLevel;

    [Replaced]
    public List<ZVMStaticBuffData> m_listStaticBuffData = [];

    /// <summary>In the base layer values to add to the unit's stats, in the one for each level factors to multiply by.</summary>
    [NotRead]
    public ZVMStatData m_AddStatData = new();

    public float m_fRespawnCoolTime;

    /// <summary>0 outside waves.</summary>
    [NotRead]
    public int m_WaveID;

    /// <summary>The unit appears under this name.</summary>
    public string? m_ChangeUnitName;

    public string StrKey => string.IsNullOrEmpty(m_ChangeUnitName) ? m_UnitStrID : $"{m_UnitStrID}@{m_ChangeUnitName}";

    public bool LoadFromLUA(
        ZVMLua cZVMLua,
        ZVMDungeonTempletBase cZVMDungeonTempletBase,
        DUNGEON_RESPAWN_UNIT_TEMPLET_TYPE eType,
        int waveID,
        int index
    )
    {
        m_TempletUID = ZVMDungeonManager.AddZVMDungeonRespawnUnitTemplet(
            this,
            cZVMDungeonTempletBase.m_DungeonStrID,
            cZVMDungeonTempletBase.m_DungeonID,
            eType,
            waveID,
            index
        );
        LoadFields(cZVMLua);
        if (m_UnitLevel == 0)
        {
            m_UnitLevel = cZVMDungeonTempletBase.m_DungeonLevel;
        }

        if (cZVMLua.OpenTable(nameof(m_AddStatData)))
        {
            m_AddStatData.LoadFromLUA(cZVMLua, bDungeonRespawn: true);
            cZVMLua.CloseTable();
        }

        return true;
    }
}
