namespace Veltrane.Client;

/// <summary>Units that the screen has put together itself.</summary>
public sealed class ZVCGenericUnitSort(
    ZVMUserData? userData,
    ZVCUnitSortSystem.UnitListOptions options,
    IEnumerable<ZVMUnitData>? lstUnitData
) : ZVCUnitSortSystem(userData, options, lstUnitData)
{
    protected override IEnumerable<ZVMUnitData> GetTargetUnitList(ZVMUserData? userData) => [];
}
