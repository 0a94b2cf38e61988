/*
 * Runs the season pass screen and answers statically whether the season still runs. OpenOverLobby
 * checks the time, then opens with the data at hand or sends a request. Open takes the data
 * manager into a static field the first time and notes its season id; the private Show then fills
 * title, experience, reward picture, end notice and red dots, and selects the reward tab last.
 * InitUI has to bind the buttons and toggles before that. OnDestroyed clears the static field,
 * which would otherwise outlive the screen.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client;

/// <summary>
/// The season pass: what its levels bring, and the missions that lead there. Others ask it about dots and dates while it is closed.
/// </summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PASS", "ZVM_UI_EVENT_PASS", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIEventPass : SingleScreen<ZVCUIEventPass>
{
    /// <summary>
    /// No request names its season, so one that arrives after the turn would buy in the next. The pass counts as over when what is sent now may
    /// come too late.
    /// </summary>
    const double SecondsOnTheWay = 5;

    /// <summary>
    /// Built once and shared; the medal follows the default resources.
    /// </summary>
    static readonly IReadOnlyList<int> Resources = [.. DEFAULT_RESOURCE_LIST, ZVMMain.IMI_PACKAGE_MEDAL];

    /// <summary>
    /// Null means that no season has been taken over yet, which is what Open and UnHide test. While
    /// it is set, Open ignores its argument.
    /// </summary>
    static ZVCEventPassDataManager? m_ZVCEventPassDataManager;

    /// <summary>
    /// Taken over together with the data manager, so the screen stays on the season it was opened
    /// for even if the manager's own id changes.
    /// </summary>
    int m_iEventPassId;

    public Label m_lbPassTime = null!;
    public Label m_lbPassTitle = null!;
    public ZVCUICharacterView m_characterView = null!;
    public SceneObject m_objEndNotice = null!;

    /// <summary>From so many days before its end on, the pass says how long it still runs.</summary>
    public int m_iEndWarningRemainDays;
    public Label m_lbEndTimeRemain = null!;
    public Color m_colEndTimeText;
    public ZVCUIComToggle m_tglRewardSubMenu = null!;
    public ZVCUIComToggle m_tglMissionSubMenu = null!;
    public ZVCUIComStateButton m_csbtnEventStage = null!;
    public ZVCUIComEventPassEquip m_eventPassEquip = null!;
    public SceneObject m_objEquipRoot = null!;

    public override string MenuName => GetString("SI_LOBBY_SUB_BTNS_EVENT_PASS");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => Resources;

    /// <summary>
    /// The scene manager's current data, as against the field above, which holds only what this
    /// screen has taken over. It can therefore answer before the screen has ever been opened.
    /// </summary>
    static ZVCEventPassDataManager? Known => ZVCScenManager.GetScenManager()?.GetEventPassDataManager();

    /// <summary>
    /// Looked up at each use and null if there is no row for the id, so callers have to test it.
    /// </summary>
    ZVMEventPassTemplet? Pass => ZVMEventPassTemplet.Find(m_iEventPassId);

    /// <param name="activateAlarm">The player is told when the pass is over.</param>
    public static bool IsEventTime(bool activateAlarm)
    {
        // No data, no row for the season, or a row that its tag does not enable: the answer is no,
        // without a message and without touching the received mark.
        if (Known is not { } data || ZVMEventPassTemplet.Find(data.EventPassId) is not { EnableByTag: true } pass)
        {
            return false;
        }

        // The server's time is moved 5 seconds ahead. For an end at 12:00:00, a check at 11:59:57
        // works with 12:00:02 and fails; by the same shift the season counts as begun up to 5
        // seconds early.
        var arrival = ZVCSynchronizedTime.GetServerUTCTime(SecondsOnTheWay);
        // The table holds service time, so both dates are converted before they are compared with
        // a UTC time.
        var (start, end) = (ServiceTime.ToUtcTime(pass.EventPassStartDate), ServiceTime.ToUtcTime(pass.EventPassEndDate));
        if (ZVCSynchronizedTime.IsEventTime(arrival, start, end))
        {
            return true;
        }

        // The next visit asks the server anew.
        data.EventPassDataReceived = false;
        // The flag governs only the message. The received mark is cleared either way, so even a
        // silent check has this effect once the time is out of range.
        if (activateAlarm)
        {
            Prompts.Tell("SI_MENU_EXCEPTION_EVENT_EXPIRED_POPUP", CheckInstanceAndClose);
        }

        return false;
    }

    /// <summary>At once if the season's data are there, else with the server's answer.</summary>
    public static void OpenOverLobby()
    {
        if (!IsEventTime(activateAlarm: true) || Known is not { } data)
        {
            return;
        }

        if (data.EventPassDataReceived)
        {
            Instance?.Open(data);
            return;
        }

        // Set before the request goes out, so that the wish to open is already on record when the
        // answer comes.
        OpenUIStandby = true;
        DropEventPassData();
        ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL);
    }

    /// <summary>The reward that the season is shown with: somebody's picture, or that of a thing.</summary>
    public static void SetMaxLevelMainRewardImage(
        ZVMEventPassTemplet pass,
        ZVCUICharacterView characterView,
        ZVCUIComEventPassEquip eventPassEquip,
        SceneObject equipRoot
    )
    {
        // A reward type without a case here changes nothing: both pictures keep their content and
        // visibility.
        switch (pass.EventPassMainRewardType)
        {
            case RT_MISC or RT_EQUIP or RT_MOLD:
                Show(isThing: true);
                eventPassEquip.SetData(pass);
                break;
            case RT_UNIT or RT_SHIP or RT_OPERATOR:
                Show(isThing: false);
                characterView.SetCharacterIllust(pass.EventPassMainReward);
                break;
            case RT_SKIN:
                Show(isThing: false);
                // The reward's id is a skin's here, not a unit's, so it is first turned into the
                // skin's row.
                characterView.SetCharacterIllust(ZVMSkinManager.GetSkinTemplet(pass.EventPassMainReward));
                break;
        }

        // Exactly one of the two is in view, so switching to a thing also removes the character of
        // an earlier call, and the reverse.
        void Show(bool isThing)
        {
            characterView.Object.SetActive(!isThing);
            equipRoot.SetActive(isThing);
        }
    }

    /// <summary>
    /// Opens the rewards. What was known of the missions is kept unless the pass has been asked for anew. An open screen turns to a new season.
    /// </summary>
    public void Open(ZVCEventPassDataManager? eventPassDataManager)
    {
        // Only a first call, or one after the field was cleared, needs an argument. Later calls go
        // on with the manager and season id already held, so null is allowed then.
        if (m_ZVCEventPassDataManager is null)
        {
            if (eventPassDataManager is null)
            {
                return;
            }

            (m_ZVCEventPassDataManager, m_iEventPassId) = (eventPassDataManager, eventPassDataManager.EventPassId);
            ForgetMissions();
        }

        Object.Show();
        SetCorePassPurchaseState(m_ZVCEventPassDataManager.CorePassPurchased);
        m_objPassMissionComplete.Hide();
        m_objLevelFullMissionDisable.Hide();
        m_objAchieveSlotEffect.Hide();
        // Without a row for the season the texts and pictures stay as they were, but the screen
        // still opens.
        if (Pass is { } pass)
        {
            Show(pass, m_ZVCEventPassDataManager);
        }

        // CloseInternal sets this back to false; the two belong together.
        m_aniEventPass.KeepsState = true;
        // A screen that is already open is only filled again; announcing it a second time would
        // count one visit as two openings.
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    /// <summary>Refreshes the list of whichever panel is in view.</summary>
    public void RefreshScrollRect(bool initScrollPosition)
    {
        if (m_objRewardListPanel.ActiveSelf)
        {
            RefreshRewards(initScrollPosition);
        }

        if (m_objMissionListPanel.ActiveSelf)
        {
            RefreshMissions(initScrollPosition);
        }
    }

    /// <summary>A season may have begun while something else was in view.</summary>
    public override void UnHide()
    {
        base.UnHide();
        // Acts only when no season is held and fresh data has arrived. A season already held is
        // left alone, so returning to the screen does not reset it.
        if (
            m_ZVCEventPassDataManager is null
            && ZVCScenManager.GetScenManager()?.GetEventPassDataManager() is { EventPassDataReceived: true } data
        )
        {
            Open(data);
        }
    }

    public override void CloseInternal()
    {
        m_aniEventPass.KeepsState = false;
        base.CloseInternal();
        m_characterView.CleanUp();
    }

    protected override void InitUI()
    {
        InitRewards();
        InitMissions();
        SetBindFunction(m_csbtnPassLevelUp, OnClickPassLevelUp);
        SetBindFunction(m_csbtnPurchaseCorePass, OnClickPurchaseCorePass);
        SetBindFunction(m_csbtnEventStage, OnClickEventStage);
        SetToggleValueChangedDelegate(m_tglRewardSubMenu, OnToggleRewardPanel);
        SetToggleValueChangedDelegate(m_tglMissionSubMenu, OnToggleMissionPanel);
        m_characterView.Init();
    }

    /// <summary>
    /// The field is static and the season id is not. If the field stayed set, the next instance
    /// would skip the takeover in Open and look for a pass with id 0.
    /// </summary>
    protected override void OnDestroyed()
    {
        m_ZVCEventPassDataManager = null;
        m_tweenerExpGauge?.Stop();
    }

    /// <summary>
    /// The shortcut is text split at '@': in "A@12@x", A has to name an episode category and 12 is
    /// the episode's id; further parts are ignored. Fewer than two parts, or parts that do not
    /// parse, count as closed, as do a locked category and an episode missing from the open ones.
    /// The type is tested first, so the text is not read when there is no shortcut.
    /// </summary>
    static bool LeadsToOpenEpisode(ZVMEventPassTemplet pass) =>
        pass.m_ShortCutType != ZVM_SHORTCUT_TYPE.SHORTCUT_NONE
        && pass.m_ShortCut.Split('@') is [var category, var episode, ..]
        && Enum.TryParse<EPISODE_CATEGORY>(category, out var kind)
        && int.TryParse(episode, out var episodeId)
        && ZVCContentManager.IsContentsUnlocked(ZVCContentManager.GetContentsType(kind))
        && ZVMEpisodeMgr.GetListZVMEpisodeTempletByCategory(kind, bOnlyOpen: true).Exists(open => open.m_EpisodeID == episodeId);

    void Show(ZVMEventPassTemplet pass, ZVCEventPassDataManager data)
    {
        m_lbPassTitle.Text = GetString(pass.EventPassTitleStrId);
        m_lbPassTime.Text = ZVCUtilString.GetTimeIntervalString(pass.EventPassStartDate, pass.EventPassEndDate, ZVMTime.INTERVAL_FROM_UTC);
        SetPassLevelExp(data.TotalExp, pass.PassLevelUpExp, pass.PassMaxLevel, ExpFXType.NONE);
        SetMaxLevelRewardFloatingUI(pass);
        SetMaxLevelMainRewardImage(pass, m_characterView, m_eventPassEquip, m_objEquipRoot);
        SetEndNotice(pass);
        m_objRewardRedDot.SetActive(RewardRedDot);
        SetMissionRedDot(DailyMissionRedDot, WeeklyMissionRedDot);
        m_csbtnEventStage.SetLock(!LeadsToOpenEpisode(pass));
        // Cleared first, so that the selection after it is a change even if the reward tab was
        // already on.
        m_tglRewardSubMenu.Select(false, bForce: true);
        m_tglRewardSubMenu.Select(true);
    }

    void SetEndNotice(ZVMEventPassTemplet pass)
    {
        var left = TimeLeft(pass);
        // Days counts whole days, so with a limit of 3 the notice appears once less than 4 full
        // days are left, for example at 3 days 23 hours.
        m_objEndNotice.SetActive(left.Days <= m_iEndWarningRemainDays);
        // Only the largest unit that reaches 1 is named, cut off and not rounded: 2 days 23 hours
        // gives 2 days, and 5 hours 59 minutes gives 5 hours. The minutes have a floor of 1, so 20
        // seconds, or nothing left at all, still reads as 1 minute.
        var (unit, count) =
            left.Days >= 1 ? ("DAYS", left.Days)
            : left.Hours >= 1 ? ("HOURS", left.Hours)
            : ("MINUTES", Math.Max(left.Minutes, 1));
        m_lbEndTimeRemain.Text = GetString(
            left.Days < 1 ? "SI_DP_EVENT_PASS_END_TIME_ALMOST_END" : "SI_DP_EVENT_PASS_END_TIME_REMAIN",
            m_colEndTimeText.ToHex(),
            GetString($"SI_DP_REMAIN_TIME_STRING_{unit}", count)
        );
    }

    /// <summary>
    /// Past the end this is zero, not negative, so the notice falls to its last minute and stays
    /// there.
    /// </summary>
    static TimeSpan TimeLeft(ZVMEventPassTemplet pass)
    {
        var left = ZVCSynchronizedTime.GetTimeLeft(ServiceTime.ToUtcTime(pass.EventPassEndDate));
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    void OnClickEventStage()
    {
        // Checked again at the click, because the season may have ended while the screen stood
        // open.
        if (IsEventTime(activateAlarm: true) && Pass is { } pass)
        {
            ZVCContentManager.MoveToShortCut(pass.m_ShortCutType, pass.m_ShortCut);
            Operations.OperationScene.LeadsBackToPass = true;
        }
    }
}
