/*
 * Overwrites this object with the source's values, taking the unit data through DeepCopy instead
 * of sharing the reference.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDynamicRespawnUnitData
{
    public void DeepCopyFromSource(ZVMDynamicRespawnUnitData source)
    {
        m_ZVMUnitData = source.m_ZVMUnitData.DeepCopy();
        m_MasterGameUnitUID = source.m_MasterGameUnitUID;
        m_bLoadedServer = source.m_bLoadedServer;
        m_bLoadedClient = source.m_bLoadedClient;
    }
}
