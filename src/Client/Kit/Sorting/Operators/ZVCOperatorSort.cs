/*
 * Lists the operators in the player's army, or nothing without user data; local makes the local
 * decks count instead.
 */
namespace Veltrane.Client;

/// <summary>The player's operators.</summary>
public sealed class ZVCOperatorSort(ZVMUserData? userData, ZVCOperatorSortSystem.OperatorListOptions options, bool local = false)
    : ZVCOperatorSortSystem(userData, options, local)
{
    protected override IEnumerable<ZVMOperator> GetTargetOperatorList(ZVMUserData? userData) =>
        userData?.m_ArmyData.m_dicMyOperator.Values.AsEnumerable() ?? [];
}
