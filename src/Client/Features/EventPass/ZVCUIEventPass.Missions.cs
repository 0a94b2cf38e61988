using System.Numerics;
using static ClientPacket.Event.EventPassMissionType;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// The missions of the day and of the week. The server draws them, and tells on request which they are.
public sealed partial class ZVCUIEventPass
{
    readonly Dictionary<EventPassMissionType, EventPassMissionList> missions = new() { [Daily] = new(), [Weekly] = new() };

    /// <summary>Runs down once a second, for the times on the screen.</summary>
    readonly FrameTimer m_fUpdateTime = new();

    EventPassMissionType m_currentMissionType;
    bool m_bDailyMissionCompleteAchieved;

    /// <summary>The player has just come to the missions: a finished day leads on to the week.</summary>
    bool m_bMissionTabClick;

    /// <summary>The day's missions are asked for by themselves when the next day begins, once after each answer.</summary>
    bool willRequestDaily;

    public ZVCUIMissionAchieveSlot m_pfbMissionSlot = null!;
    public SceneObject m_objMissionListPanel = null!;
    public LoopingList m_LoopMissionScrollRect = null!;

    /// <summary>Lies below the chosen tab.</summary>
    public SceneObject m_rtToggleBar = null!;
    public Vector2 m_vToggleDailyMissionPos;
    public Vector2 m_vToggleWeeklyMissionPos;
    public float m_fToggleMissionTime = 0.4f;
    public ZVCUIComStateButton m_csbtnDailyMission = null!;
    public ZVCUIComStateButton m_csbtnWeeklyMission = null!;
    public Label m_lbDailyTabText = null!;
    public Label m_lbWeeklyTabText = null!;
    public Color m_colActivatedTabColor;
    public Color m_colDeactivatedTabColor;

    /// <summary>Takes the missions' place at the last level.</summary>
    public SceneObject m_objLevelFullMissionDisable = null!;

    public static DateTime GetMissionResetTime(EventPassMissionType missionType) =>
        missionType is Daily or Weekly
            ? ZVMTime.GetNextResetTime(
                ZVCSynchronizedTime.GetServerUTCTime(),
                missionType == Daily ? ZVMTime.TimePeriod.Day : ZVMTime.TimePeriod.Week
            )
            : default;

    /// <summary>Also while the screen is closed: then only the dots change.</summary>
    public static void RefreshMissionState(IEnumerable<ZVMMissionData> missionUpdateList)
    {
        var due = missionUpdateList
            .Select(static record => (Record: record, Mission: ZVMMissionManager.GetMissionTemplet(record.mission_id)))
            .Where(static update =>
                update.Mission?.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.EVENT_PASS
                && ZVMMissionManager.CanComplete(update.Mission, User, update.Record) == ZVM_ERROR_CODE.NEC_OK
            )
            .Select(static update => update.Mission!.m_ResetInterval)
            .ToHashSet();
        m_dOnMissionUpdate?.Invoke();
        var isFull =
            Known is { } data && ZVMEventPassTemplet.Find(data.EventPassId) is { } pass && data.GetPassLevel() >= pass.PassMaxLevel;
        DailyMissionRedDot = !isFull && (DailyMissionRedDot || due.Contains(ZVM_MISSION_RESET_INTERVAL.DAILY));
        WeeklyMissionRedDot = !isFull && (WeeklyMissionRedDot || due.Contains(ZVM_MISSION_RESET_INTERVAL.WEEKLY));
        OpenedInstance?.RefreshScrollRect(initScrollPosition: false);
    }

    public void OnRecv(ZVMPacket_EVENT_PASS_MISSION_ACK sPacket)
    {
        if (!missions.TryGetValue(sPacket.missionType, out var list))
        {
            return;
        }

        list.Infos = [.. (sPacket.missionInfoList ?? []).OrderBy(static info => info.slotIndex)];
        (list.ResetTime, list.IsFinalCompleted) = (ServiceTime.ToUtcTime(sPacket.nextResetDate), sPacket.isFinalMissionCompleted);
        willRequestDaily = true;
        if (m_bMissionTabClick)
        {
            m_bMissionTabClick = false;
            if (sPacket.missionType == Daily && IsDailyMissionCompleted())
            {
                ChooseTab(Weekly, bAnim: false);
                return;
            }
        }

        if (
            sPacket.missionType == Daily
            && m_currentMissionType == Weekly
            && m_objMissionListPanel.ActiveSelf
            && !missions[Weekly].IsCurrent
        )
        {
            Request(Weekly);
        }
        else if (IsOpen)
        {
            RefreshScrollRect(initScrollPosition: true);
        }
    }

    protected override void OnFrame()
    {
        if (!IsOpen || !m_fUpdateTime.IsDue())
        {
            return;
        }

        if (Pass is { } pass)
        {
            SetEndNotice(pass);
        }

        if (m_objMissionListPanel.ActiveSelf)
        {
            UpdateMissionResetTime(missions[m_currentMissionType].ResetTime);
        }

        if (m_objMissionResetting.ActiveSelf)
        {
            OnOffMissionResettingPanel(m_currentMissionType);
        }

        if (willRequestDaily && !IsEventTime(activateAlarm: false))
        {
            willRequestDaily = false;
        }
        else if (willRequestDaily && ZVCSynchronizedTime.IsFinished(missions[Daily].ResetTime))
        {
            Request(Daily);
            m_dOnMissionUpdate?.Invoke();
        }
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    void InitMissions()
    {
        _ = new CellPool<ZVCUIMissionAchieveSlot>(m_LoopMissionScrollRect, m_pfbMissionSlot, ProvideMissionData, static row => row.Init());
        ZVCUtil.SetScrollHotKey(m_LoopMissionScrollRect, this);
        ZVCUtil.SetBindFunction(m_csbtnDailyMission, () => ChooseTab(Daily, bAnim: true));
        ZVCUtil.SetBindFunction(m_csbtnWeeklyMission, () => ChooseTab(Weekly, bAnim: true));
        ZVCUtil.SetBindFunction(m_csbtnCompleteAllMission, OnClickMissionCompleteAll);
        m_achieveSlot.Init();
        ForgetMissions();
    }

    void ForgetMissions()
    {
        willRequestDaily = false;
        foreach (var (type, list) in missions)
        {
            (list.Infos, list.Templets, list.ResetTime) = (null, [], GetMissionResetTime(type));
        }
    }

    /// <summary>Whatever is asked for now makes the automatic request needless.</summary>
    void Request(EventPassMissionType type)
    {
        willRequestDaily = false;
        ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_MISSION_REQ(type);
    }

    void OnToggleMissionPanel(bool on)
    {
        if (!on)
        {
            return;
        }

        m_objMissionListPanel.Show();
        m_objRewardListPanel.Hide();
        if (IsEventTime(activateAlarm: true))
        {
            m_bMissionTabClick = true;
            ChooseTab(Daily, bAnim: false);
        }
    }

    void ChooseTab(EventPassMissionType type, bool bAnim)
    {
        var place = type == Daily ? m_vToggleDailyMissionPos : m_vToggleWeeklyMissionPos;
        Tweens.Stop(m_rtToggleBar);
        if (bAnim)
        {
            m_rtToggleBar.TweenAnchored(place, m_fToggleMissionTime).Eased(Ease.OutCubic);
        }
        else
        {
            m_rtToggleBar.AnchoredPosition = place;
        }

        m_currentMissionType = type;
        m_lbDailyTabText.Color = type == Daily ? m_colActivatedTabColor : m_colDeactivatedTabColor;
        m_lbWeeklyTabText.Color = type == Weekly ? m_colActivatedTabColor : m_colDeactivatedTabColor;
        if (!IsEventTime(activateAlarm: true))
        {
            return;
        }

        if (!missions[type].IsCurrent)
        {
            Request(type);
            return;
        }

        var hasJustCome = type == Daily && m_bMissionTabClick;
        m_bMissionTabClick &= !hasJustCome;
        if (hasJustCome && IsDailyMissionCompleted())
        {
            ChooseTab(Weekly, bAnim: false);
        }
        else
        {
            RefreshScrollRect(initScrollPosition: true);
        }
    }

    bool IsDailyMissionCompleted() =>
        Pass is { } pass
        && missions[Daily] is { Infos: not null, IsFinalCompleted: true } daily
        && daily.CountCompleted(User) >= pass.DailyMissionClearCount;

    void ProvideMissionData(ZVCUIMissionAchieveSlot row, int index)
    {
        if (missions[m_currentMissionType].Templets.ElementAtOrDefault(index) is not { } mission)
        {
            return;
        }

        var isDaily = m_currentMissionType == Daily;
        row.SetData(mission, OnClickMissionMove, OnClickMissionComplete, isDaily ? OnClickRefreshDailyMission : null);
        row.SetNextActivateTime(missions[m_currentMissionType].ResetTime);
        if (isDaily && m_bDailyMissionCompleteAchieved)
        {
            row.SetForceMissionDisabled();
        }
        else if (CheckMissionRetryEnable(m_currentMissionType, mission.m_MissionID))
        {
            row.SetForceActivateEventPassRefreshButton();
        }
    }

    bool CheckMissionRetryEnable(EventPassMissionType missionType, int destMissionID) =>
        Pass is { } pass
        && ZVMEventPassMissionGroupTemplet
            .GetMissionGroupList(
                missionType,
                missionType == Weekly ? pass.WeeklyMissionGroupId : pass.DailyMissionGroupId,
                pass.GetWeekSinceEventStart(ServiceTime.Now)
            )
            ?.Find(group => group.MissionIds.Contains(destMissionID))
            is { IsRetryEnable: true };
}
