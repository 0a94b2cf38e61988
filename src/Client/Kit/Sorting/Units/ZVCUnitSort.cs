/*
 * Feeds the unit sort system with the units of the player's army; without user data the list is
 * empty.
 */
namespace Veltrane.Client;

/// <summary>The player's units.</summary>
public sealed class ZVCUnitSort(ZVMUserData? userData, ZVCUnitSortSystem.UnitListOptions options, bool useLocal = false)
    : ZVCUnitSortSystem(userData, options, useLocal)
{
    protected override IEnumerable<ZVMUnitData> GetTargetUnitList(ZVMUserData? userData) =>
        userData?.m_ArmyData.m_dicMyUnit.Values.AsEnumerable() ?? [];
}
