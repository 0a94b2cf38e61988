/*
 * Works out when a waiting mission opens and keeps its countdown current. SetData stores the
 * result of FindNextActivateTime, where null means no wait; OnFrame rewrites the text whenever
 * everySecond is due and, once the time has passed, has the open screens refresh themselves.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// A mission that is done for today, or whose tab has not begun, counts down in place of its button.
public sealed partial class ZVCUIMissionAchieveSlot
{
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_COOL_TIME;
    public Label? m_ZVM_UI_MISSION_LIST_SLOT_BUTTONS_COMPLETE_TEXT;

    readonly FrameTimer everySecond = new();

    /// <summary>UTC; none for a row that does not wait.</summary>
    DateTime? m_NextActivateTime;
    /// <summary>
    /// True once the refresh has been asked for; SetData clears it, so each filling of the row asks
    /// at most once.
    /// </summary>
    bool m_bNeedRefresh;

    protected override void OnFrame()
    {
        if (m_NextActivateTime is not { } end || !everySecond.IsDue())
        {
            return;
        }

        ShowTimeLeft();
        if (!m_bNeedRefresh && ZVCSynchronizedTime.IsFinished(end))
        {
            // Set before the calls, because a refresh may lead back to SetData, which clears it;
            // set afterwards, it would block the next countdown.
            m_bNeedRefresh = true;
            ZVCUIMissionAchievement.OpenedInstance?.RefreshMissionUI();
            ZVCUIEvent.OpenedInstance?.RefreshUI();
            ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
        }
    }

    /// <summary>
    /// Names only the largest unit and cuts off the rest: 1 day and 5 hours reads as 1 day. Less
    /// than a second, or a time already past, takes the last case.
    /// </summary>
    static string Describe(TimeSpan left) =>
        left switch
        {
            { TotalDays: >= 1 } => GetString("SI_DP_TIME_DAY_ONE_PARAM", left.Days),
            { TotalHours: >= 1 } => GetString("SI_DP_TIME_HOUR_ONE_PARAM", left.Hours),
            { TotalMinutes: >= 1 } => GetString("SI_DP_TIME_MINUTE_ONE_PARAM", left.Minutes),
            { TotalSeconds: >= 1 } => GetString("SI_DP_TIME_SECOND_ONE_PARAM", left.Seconds),
            _ => GetString("SI_DP_TIME_A_SECOND_AGO"),
        };

    /// <summary>
    /// The tab's unlock condition comes first, then the reset of a completed mission, then the
    /// tab's start date. A mission completed for good in a running tab gets null, so it shows as
    /// done and not as waiting.
    /// </summary>
    DateTime? FindNextActivateTime(ZVMMissionTemplet mission)
    {
        var tab = mission.m_TabTemplet;
        if (!ZVMContentUnlockManager.IsStarted(tab.m_UnlockInfo))
        {
            return ZVMContentUnlockManager.GetConditionStartTime(tab.m_UnlockInfo);
        }

        if (mission.m_ResetInterval != ZVM_MISSION_RESET_INTERVAL.NONE && m_MissionUIData.IsMissionCompleted)
        {
            return ZVMTime.GetNextResetTime(ZVCSynchronizedTime.GetServerUTCTime().AddSeconds(-1), mission.m_ResetInterval);
        }

        return tab.HasDateLimit && !ZVCSynchronizedTime.IsFinished(tab.m_startTimeUtc) ? tab.m_startTimeUtc : null;
    }

    void ShowTimeLeft()
    {
        if (m_NextActivateTime is { } end)
        {
            var left = ZVCSynchronizedTime.GetTimeLeft(end);
            var kind = GetString(left.TotalDays >= 1 ? "SI_DP_TIME_PERIOD" : "SI_DP_TIME");
            ZVCUtil.SetLabelText(
                m_ZVM_UI_MISSION_LIST_SLOT_BUTTONS_COMPLETE_TEXT,
                GetString("SI_DP_MISSION_REMAIN_TWO_PARAM", kind, Describe(left))
            );
        }
    }
}
