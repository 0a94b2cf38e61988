using static ClientPacket.Event.EventPassMissionType;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// How many missions of the day or the week are done, and what is given when they are enough.
public sealed partial class ZVCUIEventPass
{
    const int MissionResetTime = 5;

    public ZVCUIComStateButton m_csbtnCompleteAllMission = null!;
    public SceneObject m_objPassMissionComplete = null!;
    public Label m_lbPassMissionCompleteText = null!;
    public Label m_lbPassMissionCompleteExText = null!;
    public Label m_lbWeekCount = null!;
    public Color m_colDailyCountColor;
    public Color m_colWeeklyCountColor;
    public Label m_lbRefreshTimeRemain = null!;

    /// <summary>For some minutes after a renewal nothing can be claimed.</summary>
    public SceneObject m_objMissionResetting = null!;
    public Label m_lbMissionResetMsg = null!;
    public SceneObject m_objDailyAchieveBG = null!;
    public SceneObject m_objWeeklyAchieveBG = null!;
    public SceneObject m_objAchieveSlotEffect = null!;
    public ZVCUISlot m_achieveSlot = null!;
    public Label m_lbAchieveTitle = null!;
    public Label m_lbAchieveTimeRemain = null!;
    public Image m_imgAchieveGauge = null!;
    public Label m_lbAchieveCount = null!;

    /// <param name="Kind">As the keys of texts name it.</param>
    readonly record struct Goal(string Kind, int Needed, int RewardExp);

    static Goal GoalOf(ZVMEventPassTemplet pass, EventPassMissionType type) =>
        type == Daily
            ? new("DAILY", pass.DailyMissionClearCount, pass.DailyMissionClearRewardExp)
            : new("WEEKLY", pass.WeeklyMissionClearCount, pass.WeeklyMissionClearRewardExp);

    void RefreshMissions(bool initScrollPosition)
    {
        if (Pass is not { } pass)
        {
            return;
        }

        if (UserPassLevel >= pass.PassMaxLevel)
        {
            m_objLevelFullMissionDisable.Show();
            m_objMissionListPanel.Hide();
            m_objMissionResetting.Hide();
            SetMissionRedDot(false, false);
            UpdateRewardRedDot();
            return;
        }

        var type = m_currentMissionType;
        var list = missions[type];
        list.Sort();
        ShowAchievement(pass, type);
        UpdateMissionResetTime(list.ResetTime);
        SetMissionRedDot(HasDue(pass, Daily), HasDue(pass, Weekly));
        UpdateRewardRedDot();
        OnOffMissionResettingPanel(type);
        m_LoopMissionScrollRect.TotalCount = list.Templets.Count;
        m_LoopMissionScrollRect.StopMovement();
        if (initScrollPosition)
        {
            m_LoopMissionScrollRect.JumpTo(0);
        }
        else
        {
            m_LoopMissionScrollRect.Refresh();
        }
    }

    /// <summary>Of the tab that is not in view, only the final reward is looked at; for the rest the last known state holds.</summary>
    bool HasDue(ZVMEventPassTemplet pass, EventPassMissionType type) =>
        IsFinalReady(pass, type)
        || (
            type == m_currentMissionType ? IsCompletable(pass, type)
            : type == Daily ? DailyMissionRedDot
            : WeeklyMissionRedDot
        );

    bool IsFinalReady(ZVMEventPassTemplet pass, EventPassMissionType type) =>
        missions[type].CountCompleted(User) >= GoalOf(pass, type).Needed && !missions[type].IsFinalCompleted;

    bool IsCompletable(ZVMEventPassTemplet pass, EventPassMissionType type) =>
        missions[type].CountCompleted(User) < GoalOf(pass, type).Needed && missions[type].ExistCompletableMission(User);

    void ShowAchievement(ZVMEventPassTemplet pass, EventPassMissionType type)
    {
        var (goal, done) = (GoalOf(pass, type), missions[type].CountCompleted(User));
        var (isDaily, isDone) = (type == Daily, done >= goal.Needed);
        m_objDailyAchieveBG.SetActive(isDaily);
        m_objWeeklyAchieveBG.SetActive(!isDaily);
        m_bDailyMissionCompleteAchieved = isDaily ? isDone : m_bDailyMissionCompleteAchieved;
        m_csbtnCompleteAllMission.SetLock(!IsCompletable(pass, type));

        m_lbAchieveTitle.Text = GetString($"SI_DP_EVENT_PASS_{goal.Kind}_MISSION_ACHIEVE");
        m_lbAchieveCount.Text = $"{(isDaily ? Math.Min(done, goal.Needed) : done)}/{goal.Needed}";
        m_imgAchieveGauge.FillAmount = (float)done / Math.Max(goal.Needed, 1);
        m_lbWeekCount.Text = GetString(
            "SI_DP_EVENT_PASS_ELAPSED_WEEK",
            (isDaily ? m_colDailyCountColor : m_colWeeklyCountColor).ToHex(),
            pass.GetWeekSinceEventStart(ServiceTime.Now)
        );
        m_objPassMissionComplete.SetActive(isDone);
        m_lbPassMissionCompleteText.Text = GetString($"SI_DP_EVENT_PASS_MISSION_COMPLETE_{goal.Kind}_ALL");
        m_lbPassMissionCompleteExText.Text = GetString($"SI_DP_EVENTPASS_MISSION_COMPLETE_{goal.Kind}_ALL_EX");
        ShowFinalReward(goal.RewardExp, IsFinalReady(pass, type), missions[type].IsFinalCompleted);
    }

    void ShowFinalReward(int exp, bool isReady, bool isTaken)
    {
        var data = ZVCUISlot.SlotData.MakeRewardTypeData(ZVM_REWARD_TYPE.RT_PASS_EXP, ZVMMain.IMI_EVENT_PASS_EXP, exp);
        m_achieveSlot.SetData(
            data,
            bShowName: false,
            bShowNumber: true,
            bEnableLayoutElement: false,
            isReady ? OnClickCompleteFinalMission : null
        );
        m_objAchieveSlotEffect.SetActive(isReady);
        m_achieveSlot.SetDisable(isTaken);
        m_achieveSlot.SetCompleteMark(isTaken);
    }

    void UpdateMissionResetTime(DateTime resetTime)
    {
        m_lbAchieveTimeRemain.Text = ZVCUtilString.GetRemainTimeStringEx(resetTime);
        m_lbRefreshTimeRemain.Text = GetString(
            "SI_DP_EVENT_PASS_UPDATE_TIME_LEFT",
            ZVCUtilString.GetRemainTimeString(resetTime, maxWordCount: 2)
        );
    }

    void OnOffMissionResettingPanel(EventPassMissionType type)
    {
        var lastReset = missions[type].ResetTime.AddDays(type == Weekly ? -7 : -1);
        var since = ZVCSynchronizedTime.GetServerUTCTime() - lastReset;
        m_objMissionResetting.SetActive(since >= TimeSpan.Zero && since < TimeSpan.FromMinutes(MissionResetTime));
        m_lbMissionResetMsg.Text = GetString($"SI_DP_EVENT_PASS_MISSION_UPDATING_{(type == Weekly ? "WEEKLY" : "DAILY")}");
    }
}
