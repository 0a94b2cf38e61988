namespace Veltrane.Model;

public sealed partial class ZVMDynamicRespawnUnitData
{
    public void DeepCopyFromSource(ZVMDynamicRespawnUnitData source) => throw new NotImplementedException();
}
