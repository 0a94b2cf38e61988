/*
 * Decides whether a player may complete a mission, whether a record has outlived its reset
 * interval, and whether a mission tab is open to him. CanComplete brings these together: it checks
 * the record first, then by IsEarned the requirement, the tab and the count, and last the reset.
 * Records hold UTC ticks while resets are worked out in service time, so the two are converted
 * before they are compared.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// Whether a mission can be completed, and whether its tab is open at all.
public static partial class ZVMMissionManager
{
    /// <summary>
    /// The count is taken from the record alone, so this fits only conditions for which
    /// IsCumulative holds.
    /// </summary>
    public static bool CanCompleteCumulative(ZVMMissionTemplet mission, ZVMMissionData record) => record.times >= mission.m_Times;

    public static bool CanCompleteNonCumulative(ZVMMissionTemplet mission, ZVMUserData user) =>
        GetNonCumulativeMissionTimes(mission, user) >= mission.m_Times;

    /// <summary>
    /// The first check that fails names the error, so their order decides what the caller sees. One
    /// record serves a whole group: if it is on mission 12, a request for 11 is refused as an
    /// invalid id. A record from before the last reset is refused even if its count was reached.
    /// </summary>
    public static ZVM_ERROR_CODE CanComplete(ZVMMissionTemplet? mission, ZVMUserData? user, ZVMMissionData? record) =>
        mission is null || record is null ? NEC_FAIL_MISSION_INVALID_MISSION_ID
        : user?.m_MissionData is null ? NEC_FAIL_USER_DATA_NULL
        // Missions of a festival pay by themselves, and cannot be completed by request.
        : mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.POINT_EXCHANGE ? NEC_FAIL_MISSION_INVALID_MISSION_ID
        : record.isComplete ? NEC_FAIL_MISSION_ALREADY_COMPLETED
        : record.mission_id != mission.m_MissionID ? NEC_FAIL_MISSION_INVALID_MISSION_ID
        : !IsEarned(mission, user, record) ? NEC_FAIL_MISSION_NOT_ENOUGH_MISSION_COND_VALUE
        : CheckCanReset(mission.m_ResetInterval, record) ? NEC_FAIL_MISSION_INVALID_MISSION_ID
        : NEC_OK;

    /// <summary>The record is of an earlier day, week or month.</summary>
    public static bool CheckCanReset(ZVM_MISSION_RESET_INTERVAL resetInterval, ZVMMissionData? record)
    {
        // Without a record, each interval but NONE can reset. ALWAYS can reset with a record too,
        // and NONE never does.
        if (record is null || resetInterval is ZVM_MISSION_RESET_INTERVAL.NONE or ZVM_MISSION_RESET_INTERVAL.ALWAYS)
        {
            return resetInterval != ZVM_MISSION_RESET_INTERVAL.NONE;
        }

        var today = DailyReset.CalcLastReset(ServiceTime.Now);
        // For MONTHLY, on the 17th, 1 - 17 goes back 16 days to the 1st, at the same time of day.
        // Intervals not named here reset daily.
        var reset = resetInterval switch
        {
            ZVM_MISSION_RESET_INTERVAL.WEEKLY => WeeklyReset.CalcLastReset(today, DayOfWeek.Monday),
            ZVM_MISSION_RESET_INTERVAL.MONTHLY => today.AddDays(1 - today.Day),
            _ => today,
        };
        return record.last_update_date < ServiceTime.ToUtcTime(reset).Ticks;
    }

    /// <summary>An id without a tab counts as unlocked.</summary>
    public static bool CheckMissionTabUnlocked(int tabID, ZVMUserData? user) =>
        GetMissionTabTemplet(tabID) is not { } tab
        || (ZVMContentUnlockManager.IsContentUnlocked(user, tab.m_UnlockInfo) && !IsMissionTabExpired(tab, user));

    public static bool IsMissionTabExpired(int tabID, ZVMUserData? user) => IsMissionTabExpired(GetMissionTabTemplet(tabID), user);

    /// <summary>A tab for new or returning players runs for whoever came within its period, for as long as he counts as such.</summary>
    public static bool IsMissionTabExpired(ZVMMissionTabTemplet? tab, ZVMUserData? user)
    {
        // An unknown tab counts as expired here, although CheckMissionTabUnlocked lets it pass as
        // unlocked.
        if (tab is null || user is null)
        {
            return true;
        }

        if (!tab.HasDateLimit)
        {
            return false;
        }

        // For returning and new players the date tested is the day they came, not today; other
        // tabs are tested against the present.
        var (isEligible, came) =
            tab.IsReturningMission ? (user.IsReturnUser(tab.m_ReturningUserType), user.GetReturnStartDate(tab.m_ReturningUserType))
            : tab.IsNewbieMission ? (user.IsNewbieUser(tab.m_NewbieDate), user.m_ZVMUserDateData.m_RegisterTime)
            : (true, ServerClock.UtcNow);
        return !isEligible || !tab.intervalTemplet.IsValidTime(ServiceTime.FromUtcTime(came));
    }

    public static bool TryGetMissionTabExpireUtcTime(ZVMMissionTabTemplet? tab, ZVMUserData? user, out DateTime utcTime)
    {
        // Set first, so that the caller gets MinValue along with false.
        utcTime = DateTime.MinValue;
        if (user is null || tab is not { HasDateLimit: true })
        {
            return false;
        }

        utcTime =
            tab.IsNewbieMission ? user.GetNewbieEndDate(tab.m_NewbieDate)
            : tab.IsReturningMission ? user.GetReturnEndDate(tab.m_ReturningUserType)
            : tab.m_endTimeUtc;
        return true;
    }

    /// <summary>
    /// A required id below 1 means that no mission has to come before.
    /// </summary>
    static bool IsEarned(ZVMMissionTemplet mission, ZVMUserData user, ZVMMissionData record) =>
        (mission.m_MissionRequire < 1 || IsRequirementMet(mission, user.m_MissionData))
        && CheckMissionTabUnlocked(mission.m_MissionTabId, user)
        && (IsCumulative(mission) ? CanCompleteCumulative(mission, record) : CanCompleteNonCumulative(mission, user));

    /// <summary>Within a group the record has only come this far by way of the mission before.</summary>
    static bool IsRequirementMet(ZVMMissionTemplet mission, ZVMUserMissionData records) =>
        GetMissionTemplet(mission.m_MissionRequire) is { } required
        && records.GetMissionData(required) is { } record
        && (required.m_GroupId == mission.m_GroupId || record.isComplete);
}
