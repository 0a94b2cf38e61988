namespace Veltrane.Model;

public sealed partial class ZVMGameSyncDataPack : ISerializable
{
    /// <summary>In ascending game time.</summary>
    public List<ZVMGameSyncData_Base> m_listGameSyncData = [];
}
