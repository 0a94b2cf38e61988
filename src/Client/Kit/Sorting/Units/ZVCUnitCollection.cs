namespace Veltrane.Client;

/// <summary>The kinds of units that the player has ever had.</summary>
public sealed class ZVCUnitCollection(ZVMUserData? userData, ZVCUnitSortSystem.UnitListOptions options)
    : ZVCUnitSortSystem(userData, options)
{
    protected override IEnumerable<ZVMUnitData> GetTargetUnitList(ZVMUserData? userData) =>
        BuildUnitCollection(UnitKinds.Collected(userData, ZVM_UNIT_TYPE.NUT_NORMAL));
}
