/*
 * Tells whether a co-op raid can still be fought, and ranks its fighters in place; Comp puts the
 * lower userUID first when damage is equal.
 */
namespace Veltrane.Client;

public static class ZVMCoopRaidDataEx
{
    public static bool IsOnGoing(this ZVMCoopRaidData data) => data.curHP > 0 && !ZVCSynchronizedTime.IsFinished(data.expireDate);

    public static void SortJoinDataByDamage(this ZVMCoopRaidData data) => data.raidJoinDataList.Sort(Comp);

    /// <summary>The most damage first.</summary>
    public static int Comp(ZVMRaidJoinData left, ZVMRaidJoinData right) =>
        (right.damage, left.userUID).CompareTo((left.damage, right.userUID));
}
