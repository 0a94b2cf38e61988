namespace Veltrane.Client;

public abstract partial class ZVCOfficeBuildingBase
{
    // TODO(ZVCTopologicalSort): orders the children of the furniture root by their depth
    public void SortFloorObjects() { }
}
