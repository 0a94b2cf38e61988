/*
 * Tells whether a raid result is still open, and ranks its fighters by damage.
 */
namespace Veltrane.Client;

public static class ZVMRaidResultDataEx
{
    /// <summary>
    /// Without a scene manager the last test passes, leaving health and date to decide.
    /// </summary>
    public static bool IsOnGoing(this ZVMRaidResultData result) =>
        result.curHP > 0
        && !ZVCSynchronizedTime.IsFinished(result.expireDate)
        && ZVCScenManager.GetScenManager()?.GetZVCRaidDataMgr().CheckCompletableRaid(result.raidUID) != true;

    public static void SortJoinDataByDamage(this ZVMRaidResultData result) => result.raidJoinDataList?.Sort(ZVMCoopRaidDataEx.Comp);
}
