/*
 * Describes a calendar and ties it to its rewards and its period. LoadFromLUA fills the plain
 * fields; Join then looks up the rewards by rewardGroup, and PostJoin the period by intervalId.
 * Validate, the dates and IsRunning read intervalTemplet, so they need the period to be joined
 * first. GetIntervalTemplet makes up for a join that has not happened yet.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A calendar of daily check-ins.</summary>
public sealed class ZVMAttendanceTabTemplet : IZVMTemplet
{
    public int idx;
    public int tabID;
    public ZVM_ATTENDANCE_EVENT_TYPE eventType;
    public int rewardGroup;
    public string tabNameMain = "";
    public string tabNameSub = "";
    public string backgroundImage = "";

    /// <summary>For how many days it runs for a returning player.</summary>
    public int limitDayCount;

    public int returnDayCount;
    public string prefabName = "";
    public string tabIconName = "";
    public int maxAttCount;
    public string intervalId = "";
    public string m_OpenTag = "";
    /// <summary>
    /// Stays Invalid until the period is joined, and for good when intervalId is empty. An unknown
    /// id turns it into Unuseable.
    /// </summary>
    public ZVMIntervalTemplet intervalTemplet = ZVMIntervalTemplet.Invalid;

    public int Key => idx;

    /// <summary>By the number of the check-in, from 1.</summary>
    public IReadOnlyDictionary<int, ZVMAttendanceRewardTemplet> RewardTemplets { get; private set; } =
        new Dictionary<int, ZVMAttendanceRewardTemplet>();

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public DateTime StartDateUtc => ServiceTime.ToUtcTime(intervalTemplet.StartDate);

    public DateTime EndDateUtc => ServiceTime.ToUtcTime(intervalTemplet.EndDate);

    /// <summary>Always false for a tab without a period.</summary>
    public bool IsRunning => StartDateUtc <= ServerClock.UtcNow && ServerClock.UtcNow <= EndDateUtc;

    /// <summary>
    /// Null has two causes: a row for another contents version, which is skipped without a word,
    /// and a row with a missing column, which is logged.
    /// </summary>
    public static ZVMAttendanceTabTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var tab = new ZVMAttendanceTabTemplet();
        // Joined with & so that a missing column does not keep the later ones from being read. The
        // open tag is demanded only when the data format has it; otherwise m_OpenTag stays empty.
        var complete =
            lua.GetData("IDX", ref tab.idx)
            & lua.GetData("m_TabID", ref tab.tabID)
            & lua.GetData("m_EventType", out tab.eventType)
            & lua.GetData("m_RewardGroup", ref tab.rewardGroup)
            & lua.GetData("m_TabNameMain", ref tab.tabNameMain)
            & lua.GetData("m_TabNameSub", ref tab.tabNameSub)
            & lua.GetData("m_TabBackgroundImage", ref tab.backgroundImage)
            & lua.GetData("m_LimitDayCount", ref tab.limitDayCount)
            & lua.GetData("m_ReturnDayCount", ref tab.returnDayCount)
            & lua.GetData("m_PrefabName", ref tab.prefabName)
            & lua.GetData("m_TabIconName", ref tab.tabIconName)
            & lua.GetData("m_MaxAttCount", ref tab.maxAttCount)
            & lua.GetData("m_DateStrID", ref tab.intervalId)
            & (
                !ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_ATTENDANCE)
                || lua.GetData("m_OpenTag", ref tab.m_OpenTag)
            );
        if (!complete)
        {
            Log.Error($"ZVMAttendanceTabTemplet LoadFromLUA Fail filename:{lua.Place}");
        }

        return complete ? tab : null;
    }

    public void Join()
    {
        var rewards = ZVMAttendanceManager.GetAttendanceRewardTemplet(rewardGroup);
        // An unknown group leaves the empty dictionary in place, so RewardTemplets is not null for
        // its readers.
        RewardTemplets = rewards ?? RewardTemplets;
        Require(rewards is not null, $"Attendance Reward Group is null. Rewardgroup is {rewardGroup}");
        // A missing group has been reported above and passes here, so that it does not count as a
        // wrong number of days too. With maxAttCount 7 the group must hold 7 entries.
        Require(
            rewards is null || rewards.Count == maxAttCount,
            $"[Attendance:{idx}] reward group {rewardGroup} must have {maxAttCount} days"
        );
    }

    public void PostJoin() => JoinIntervalTemplet();

    public void JoinIntervalTemplet()
    {
        if (intervalId.Length > 0)
        {
            intervalTemplet = ZVMIntervalTemplet.Find(intervalId) ?? ZVMIntervalTemplet.Unuseable;
            Require(intervalTemplet != ZVMIntervalTemplet.Unuseable, $"[Attendance:{idx}] 잘못된 interval id:{intervalId}");
            Require(!intervalTemplet.IsRepeatDate, $"[Attendance:{idx}] 반복 기간설정 사용 불가. id:{intervalId}");
        }
    }

    /// <summary>Null for a period that is unknown or repeats.</summary>
    public ZVMIntervalTemplet? GetIntervalTemplet()
    {
        // Joins on demand for a caller that comes before PostJoin. With an empty intervalId the
        // join does nothing.
        if (!intervalTemplet.IsValid)
        {
            JoinIntervalTemplet();
        }

        return intervalTemplet == ZVMIntervalTemplet.Unuseable || intervalTemplet.IsRepeatDate ? null : intervalTemplet;
    }

    public DateTime GetStartTime(bool bUTC) => Report(bUTC ? StartDateUtc : intervalTemplet.StartDate);

    public DateTime GetEndTime(bool bUTC) => Report(bUTC ? EndDateUtc : intervalTemplet.EndDate);

    public void Validate()
    {
        // A start that is itself a reset is its own last reset. Were the reset at 04:00, a start
        // at 05:00 would give 04:00 and fail. MinValue is ruled out as no real start.
        var start = intervalTemplet.StartDate;
        Require(
            start > DateTime.MinValue && DailyReset.CalcLastReset(start) == start,
            $"[Attendance:{idx}] has to start at the daily reset. interval:{intervalId} start:{start:s}"
        );
    }

    /// <summary>
    /// The caller has already worked out the time when the period is checked here; the check
    /// reports a bad period and does not change the value.
    /// </summary>
    DateTime Report(DateTime time)
    {
        if (!intervalTemplet.IsValid)
        {
            Log.ErrorAndExit($"Invalid intervalTemplet. IntervalID [{intervalId}]");
        }

        return time;
    }
}
