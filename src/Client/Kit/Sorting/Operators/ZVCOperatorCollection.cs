namespace Veltrane.Client;

/// <summary>The kinds of operators that the player has ever had.</summary>
public sealed class ZVCOperatorCollection(ZVMUserData? userData, ZVCOperatorSortSystem.OperatorListOptions options)
    : ZVCOperatorSortSystem(userData, options)
{
    protected override IEnumerable<ZVMOperator> GetTargetOperatorList(ZVMUserData? userData) =>
        BuildUnitCollection(UnitKinds.Collected(userData, ZVM_UNIT_TYPE.NUT_OPERATOR));
}
