/*
 * Works out which phase the boss season is in and turns it into texts for the player. GetStatus
 * computes the phase afresh on each call from the content lock, the season templet and the
 * synchronized service time. The access check, the refusal message and the countdown all start
 * from it. Season dates are compared with service time directly, but go through LocalToUTC before
 * a time left is taken from them.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr.FIERCE_STATUS;

namespace Veltrane.Client;

public sealed partial class ZVCFierceBattleSupportDataMgr
{
    public enum FIERCE_STATUS
    {
        /// <summary>The mode is switched off.</summary>
        FS_UNUSABLE,

        /// <summary>Not open to this player yet, or no season is known.</summary>
        FS_LOCKED,

        /// <summary>
        /// Before the start, while the season's tag is off, and again once the reward period is
        /// over.
        /// </summary>
        FS_WAIT,
        FS_ACTIVATE,

        /// <summary>The reward for the player's rank waits.</summary>
        FS_REWARD,

        /// <summary>
        /// The battles are over and the reward period still runs, but no rank reward can be taken.
        /// </summary>
        FS_COMPLETE,
    }

    public FIERCE_STATUS GetStatus()
    {
        var now = ZVCSynchronizedTime.ServiceTime;
        // The order matters: the cases after FS_LOCKED are reached only with a season known, so
        // callers may use FierceTemplet! there. At exactly FierceGameStart the season still waits.
        return ZVCContentManager.IsContentAlwaysLocked(ContentsType.FIERCE) ? FS_UNUSABLE
            : !ZVCContentManager.IsContentsUnlocked(ContentsType.FIERCE) || FierceTemplet is not { } season ? FS_LOCKED
            : !season.EnableByTag || now <= season.FierceGameStart ? FS_WAIT
            : !season.IsGamePeriodOut(now) ? FS_ACTIVATE
            : season.IsRewardPeriodOut(now) ? FS_WAIT
            : IsPossibleRankReward() ? FS_REWARD
            : FS_COMPLETE;
    }

    public bool IsCanAccessFierce() => GetStatus() is FS_ACTIVATE or FS_REWARD or FS_COMPLETE;

    public string GetAccessDeniedMessage()
    {
        if (GetStatus() != FS_WAIT)
        {
            return ZVCStringTable.GetString("SI_PF_FIERCE_CAN_NOT_ENTER_FIERCE_BATTLE_SUPPORT");
        }

        // A start that has already passed gets the plain waiting text, as there is nothing left to
        // count down to.
        var start = ZVMTime.LocalToUTC(FierceTemplet!.FierceGameStart);
        return ZVCSynchronizedTime.IsFinished(start)
            ? ZVCStringTable.GetString("SI_PF_FIERCE_WAITING")
            : ZVCStringTable.GetString("SI_PF_FIERCE_ENTER_WAIT_DESC_01", ZVCSynchronizedTime.GetTimeLeftString(start));
    }

    /// <summary>The time until the season's next step, in the largest whole unit.</summary>
    public string GetLeftTimeString() =>
        GetStatus() switch
        {
            FS_WAIT => DescribeWait("ACTIVATE", FierceTemplet!.FierceGameStart),
            FS_ACTIVATE => DescribeWait("REWARD", FierceTemplet!.FierceGameEnd),
            FS_REWARD or FS_COMPLETE => DescribeWait("END", FierceTemplet!.FierceRewardPeriodEnd),
            _ => "",
        };

    static string DescribeWait(string step, DateTime serviceTime)
    {
        var left = ZVCSynchronizedTime.GetTimeLeft(ZVMTime.LocalToUTC(serviceTime));
        // The first unit above zero wins and the rest is dropped: 1 day 5 hours gives DAY with 1,
        // 59 minutes 30 seconds gives MINUTE with 59.
        var (unit, count) =
            left.Days > 0 ? ("DAY", left.Days)
            : left.Hours > 0 ? ("HOUR", left.Hours)
            : left.Minutes > 0 ? ("MINUTE", left.Minutes)
            : ("SECOND", left.Seconds);
        return ZVCStringTable.GetString($"SI_PF_FIERCE_WAIT_{step}_{unit}_DESC_01", count);
    }
}
