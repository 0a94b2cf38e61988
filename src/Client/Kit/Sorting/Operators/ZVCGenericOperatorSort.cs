namespace Veltrane.Client;

/// <summary>Operators that the screen has put together itself.</summary>
public sealed class ZVCGenericOperatorSort(
    ZVMUserData? userData,
    ZVCOperatorSortSystem.OperatorListOptions options,
    IEnumerable<ZVMOperator>? lstOperatorData
) : ZVCOperatorSortSystem(userData, options, lstOperatorData)
{
    protected override IEnumerable<ZVMOperator> GetTargetOperatorList(ZVMUserData? userData) => [];
}
