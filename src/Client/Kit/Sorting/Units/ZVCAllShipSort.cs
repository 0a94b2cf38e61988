/*
 * Lists ships from the template table instead of those the player owns.
 */
namespace Veltrane.Client;

/// <summary>Every kind of ship, without stats.</summary>
public sealed class ZVCAllShipSort(ZVMUserData? userData, ZVCUnitSortSystem.UnitListOptions options) : ZVCUnitSortSystem(userData, options)
{
    protected override IEnumerable<ZVMUnitData> GetTargetUnitList(ZVMUserData? userData) =>
        BuildUnitCollection(UnitKinds.All(ZVM_UNIT_TYPE.NUT_SHIP));

    /// <summary>
    /// Empty because catalogue entries are not the player's ships and sit in no deck.
    /// </summary>
    protected override void BuildUnitStateCache(ZVMUserData? userData, ZVM_DECK_TYPE eZVM_DECK_TYPE) { }
}
