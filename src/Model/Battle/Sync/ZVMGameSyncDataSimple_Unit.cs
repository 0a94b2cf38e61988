namespace Veltrane.Model;

/// <summary>The light state of a unit, without place, HP and motion.</summary>
public sealed partial class ZVMGameSyncDataSimple_Unit : ISerializable
{
    public short m_GameUnitUID;

    /// <summary>0 for none.</summary>
    public short m_TargetUID;

    public bool m_bRight = true;

    /// <summary>By the buff's id.</summary>
    public Dictionary<short, ZVMBuffSyncData> m_dicBuffData = [];

    /// <summary><see cref="ZVM_UNIT_EVENT_MARK"/> values since the last snapshot.</summary>
    public List<byte> m_listZVM_UNIT_EVENT_MARK = [];

    public List<ZVMUnitStatusTimeSyncData> m_listStatusTimeData = [];
}
