/*
 * Lists each operator kind as a display record.
 */
namespace Veltrane.Client;

/// <summary>Every kind of operator, without stats.</summary>
public sealed class ZVCAllOperatorSort(ZVMUserData? userData, ZVCOperatorSortSystem.OperatorListOptions options)
    : ZVCOperatorSortSystem(userData, options)
{
    protected override IEnumerable<ZVMOperator> GetTargetOperatorList(ZVMUserData? userData) =>
        BuildUnitCollection(UnitKinds.All(ZVM_UNIT_TYPE.NUT_OPERATOR));

    /// <summary>
    /// The base constructor calls this. Left empty, it caches neither the player's decks nor stats,
    /// so these records have none.
    /// </summary>
    protected override void BuildUnitStateCache(ZVMUserData userData, ZVM_DECK_TYPE eZVM_DECK_TYPE) { }
}
