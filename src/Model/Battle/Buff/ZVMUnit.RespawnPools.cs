namespace Veltrane.Model;

/// <summary>Units made before the battle for this one's summons and changes. An id of 0 is none.</summary>
public partial class ZVMUnit
{
    readonly Dictionary<ZVMEventRespawn, List<short>> m_dicDynamicRespawnPool = [];
    readonly Dictionary<string, List<short>> m_dicUnitChangeRespawnPool = new(StringComparer.Ordinal);

    public void AddDynamicRespawnPool(ZVMEventRespawn cZVMEventRespawn, short gameUnitUID) => throw new NotImplementedException();

    /// <summary>A free one.</summary>
    public short GetDynamicRespawnPool(ZVMEventRespawn cZVMEventRespawn) => throw new NotImplementedException();

    /// <summary>One that is on the field already.</summary>
    public short GetDynamicRespawnPoolReRespawn(ZVMEventRespawn cZVMEventRespawn) => throw new NotImplementedException();

    public void AddUnitChangeRespawnPool(string unitStrID, short gameUnitUID) => throw new NotImplementedException();

    public short GetUnitChangeRespawnPool(string unitStrID) => throw new NotImplementedException();
}
