/*
 * Fills one row of a mission list and decides which buttons, badges and covers it shows. SetData
 * does this in a fixed order: Take stores mission and state, the buttons are bound, texts and
 * state are shown, and last comes the waiting time with the cover that may hide buttons again.
 * Methods that force a look or change the time must follow SetData, which would overwrite them.
 * Clicks go to the caller's delegates, except that a donation opens a slider and sends its own
 * request.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;
using static Veltrane.Model.ZVM_MISSION_RESET_INTERVAL;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>One mission in a list, with the one button that fits its state.</summary>
public sealed partial class ZVCUIMissionAchieveSlot : MissionRow
{
    /// <summary>
    /// The parts of the row are declared nullable, so direct access needs a null check, as
    /// ShowTexts has for its slider.
    /// </summary>
    public Image? m_ImgMissionIcon;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_REPEAT_BADGE;
    public Label? m_ZVM_UI_MISSION_LIST_SLOT_REPEAT_BADGE_Text;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_REPEAT_CLEAR;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_CLEAR_IMG;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_BADGE_BG_DAILY;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_BADGE_BG_WEEKLY;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_BADGE_BG_MONTHLY;

    /// <summary>Shown for a mission that leads nowhere.</summary>
    public ZVCUIComStateButton? m_csbtnDisable;
    public ZVCUIComStateButton? m_csbtnComplete;
    public ZVCUIComStateButton? m_csbtnProgress;
    public ZVCUIComStateButton? m_csbtnRefresh;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_COMPLETE;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_COMPLETE_TEXT;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_EMBLEM_COMPLETE_TEXT;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_CLEAR;
    public Label? m_ZVM_UI_MISSION_LIST_SLOT_MISSION_TITLE;
    public Label? m_ZVM_UI_MISSION_LIST_SLOT_MISSION_EXPLAIN;
    public Slider? m_ZVM_UI_MISSION_LIST_SLOT_SLIDER;
    public Label? m_ZVM_UI_MISSION_LIST_SLOT_GAUGE_TEXT;
    public SceneObject? m_ZVM_UI_MISSION_LIST_SLOT_GAUGE_COMPLETE;
    public bool m_bShowRewardName;
    public SceneObject? m_objLock;

    public delegate void OnClickMASlot(ZVCUIMissionAchieveSlot slot);

    /// <summary>
    /// Reads the stored mission, so it describes the new one only after Take.
    /// </summary>
    bool IsDonation => m_MissionTemplet?.m_MissionCond.mission_cond == ZVM_MISSION_COND.DONATE_MISSION_ITEM;
    bool IsFull => m_MissionUIData.IsMissionCanClear || m_MissionUIData.IsMissionCompleted;

    public static ZVCUIMissionAchieveSlot? GetNewInstance(SceneObject? parent, string bundleName, string assetName) =>
        Make<ZVCUIMissionAchieveSlot>(parent, bundleName, assetName);

    public void SetData(
        ZVMMissionTemplet? mission,
        OnClickMASlot? onMove = null,
        OnClickMASlot? onComplete = null,
        OnClickMASlot? onRefresh = null,
        OnClickMASlot? onLocked = null
    )
    {
        // Without a mission or its tab the row stays just as it was, in content and in visibility.
        if (mission is null || GetMissionTabTemplet(mission.m_MissionTabId) is null)
        {
            return;
        }

        // Has to come first: IsDonation, IsFull and the methods below read the fields that it
        // sets.
        Take(mission, m_bShowRewardName);
        // Bound anew on each call, because a reused row would otherwise still call the delegates
        // of its last filling. For a donation onMove is not used at all.
        SetBindFunction(m_csbtnProgress, IsDonation ? OpenDonation : () => onMove?.Invoke(this));
        SetBindFunction(m_csbtnComplete, () => onComplete?.Invoke(this));
        SetBindFunction(m_csbtnRefresh, () => onRefresh?.Invoke(this));
        SetBindFunction(m_csbtnDisable, () => onLocked?.Invoke(this));
        ShowTexts(mission);
        ShowInterval(mission.m_ResetInterval);
        ShowState(mission);
        // Needs the state from Take, and has to be known before ShowCover and the lock, which both
        // depend on it.
        m_NextActivateTime = FindNextActivateTime(mission);
        m_bNeedRefresh = false;
        ShowCover(m_MissionUIData.IsMissionCompleted);
        // The lock is for a closed mission without a known opening time; where there is one, the
        // countdown takes its place.
        SetGameobjectActive(m_objLock, !IsMissionOpened(mission) && m_NextActivateTime is null);
        Object.SetActive(true);
    }

    /// <summary>For a mission of the season pass that may be exchanged for another.</summary>
    public void SetForceActivateEventPassRefreshButton() => SetGameobjectActive(m_csbtnRefresh, !IsFull);

    /// <summary>For a done mission of the season pass, whose last week may be a short one.</summary>
    public void SetNextActivateTime(DateTime utc)
    {
        // Only an existing wait is moved. A row that does not wait gets no countdown, since its
        // cover was chosen without one.
        if (m_NextActivateTime is not null)
        {
            m_NextActivateTime = utc;
            ShowTimeLeft();
        }
    }

    /// <summary>Shows it as done, whatever its state.</summary>
    public void SetForceMissionDisabled() => ShowCover(isDone: true);

    void ShowTexts(ZVMMissionTemplet mission)
    {
        var icon = mission.m_MissionIcon.Length > 0 ? MissionSprites.Get($"AB_UI_{mission.m_MissionIcon}") : null;
        SetImageSprite(m_ImgMissionIcon, icon, bDisableIfSpriteNull: true);
        SetLabelText(m_ZVM_UI_MISSION_LIST_SLOT_MISSION_TITLE, mission.GetTitle());
        SetLabelText(m_ZVM_UI_MISSION_LIST_SLOT_MISSION_EXPLAIN, mission.GetDesc());
        // A mission in progress reads like 1,200 / 5,000; a full one has no numbers, and ShowState
        // marks its gauge as complete instead.
        SetLabelText(m_ZVM_UI_MISSION_LIST_SLOT_GAUGE_TEXT, IsFull ? "" : $"{m_MissionUIData.progressCount:N0} / {mission.m_Times:N0}");
        m_ZVM_UI_MISSION_LIST_SLOT_SLIDER?.Value = Progress;
        m_csbtnProgress?.SetTitleText(GetString(IsDonation ? "SI_PF_MISSION_DONATE" : "SI_PF_MISSION_MOVE"));
    }

    void ShowInterval(ZVM_MISSION_RESET_INTERVAL interval)
    {
        // The badge appears for whatever interval is set, but only the three below have a
        // background and a text of their own.
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_REPEAT_BADGE, interval != NONE);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_BADGE_BG_DAILY, interval == DAILY);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_BADGE_BG_WEEKLY, interval == WEEKLY);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_BADGE_BG_MONTHLY, interval == MONTHLY);
        SetLabelText(
            m_ZVM_UI_MISSION_LIST_SLOT_REPEAT_BADGE_Text,
            interval is DAILY or WEEKLY or MONTHLY ? GetString($"SI_DP_MISSION_RESET_INTERVAL_{interval}") : ""
        );
    }

    void ShowState(ZVMMissionTemplet mission)
    {
        var state = m_MissionUIData.state;
        // A donation needs no shortcut to count, since its button opens the slider.
        var leadsSomewhere = IsDonation || mission.m_ShortCutType != ZVM_SHORTCUT_TYPE.SHORTCUT_NONE;
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_CLEAR, state == MissionState.CAN_COMPLETE);
        SetGameobjectActive(
            m_ZVM_UI_MISSION_LIST_SLOT_REPEAT_CLEAR,
            state is MissionState.REPEAT_CAN_COMPLETE or MissionState.REPEAT_COMPLETED
        );
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_CLEAR_IMG, state == MissionState.REPEAT_CAN_COMPLETE);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_GAUGE_COMPLETE, IsFull);
        SetGameobjectActive(m_csbtnComplete, m_MissionUIData.IsMissionCanClear);
        // An ongoing mission gets either this button or the disabled one, depending on whether it
        // leads somewhere. A random mission has the refresh button besides.
        SetGameobjectActive(m_csbtnProgress, state == MissionState.ONGOING && leadsSomewhere);
        SetGameobjectActive(m_csbtnDisable, state == MissionState.ONGOING && !leadsSomewhere);
        SetGameobjectActive(m_csbtnRefresh, state == MissionState.ONGOING && mission.IsRandomMission);
    }

    void ShowCover(bool isDone)
    {
        // A wait goes before the done mark: a completed daily mission shows its countdown, while
        // one completed for good has no next time and shows the mark.
        var waits = m_NextActivateTime is not null;
        var isEmblem = m_MissionTemplet?.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.EMBLEM;
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_COOL_TIME, waits);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_COMPLETE, isDone && !waits);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_COMPLETE_TEXT, !isEmblem);
        SetGameobjectActive(m_ZVM_UI_MISSION_LIST_SLOT_EMBLEM_COMPLETE_TEXT, isEmblem);
        // ShowState may just have shown these two, so the cover has to be applied after it.
        if (waits || isDone)
        {
            SetGameobjectActive(m_csbtnComplete, false);
            SetGameobjectActive(m_csbtnProgress, false);
        }

        // Fills in the countdown right away, so that a reused row does not show the old time until
        // the next tick; without a wait it does nothing.
        ShowTimeLeft();
    }

    void OpenDonation()
    {
        // The first value of the condition is the ID of the item to give. Without it, or without a
        // user, the click does nothing.
        if (m_MissionTemplet is not { m_MissionCond.value1: [var itemID, ..] } mission || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // With a target of 100, a progress of 40 and 25 items in stock, 60 are lacking and at most
        // 25 can be given, so the slider gets 1, 25 and 60. With an empty stock it gets 0, 0 and
        // 60.
        var lacking = (int)(mission.m_Times - m_MissionUIData.progressCount);
        var most = (int)Math.Min(lacking, user.m_InventoryData.GetCountMiscItem(itemID));
        ZVCPopupItemSlider.Instance?.Open(
            GetString("SI_DP_POPUP_DELIVERY_MISSION_TITLE"),
            GetString("SI_PF_POPUP_DELIVERY_MISSION_DESC", ZVMItemManager.GetItemMiscTempletByID(itemID)?.GetItemName()),
            ZVCUISlot.SlotData.MakeRewardTypeData(ZVM_REWARD_TYPE.RT_MISC, itemID, 1),
            Math.Min(1, most),
            most,
            lacking,
            bShowHaveCount: true,
            count =>
            {
                // A count of 0, as with an empty stock, sends nothing. The mission was captured
                // when the slider opened, so the request names that one even if the row has been
                // filled with another since.
                if (count > 0)
                {
                    ZVCPacketSender.Send_ZVMPacket_MISSION_GIVE_ITEM_REQ(mission.m_MissionID, count);
                }
            },
            most
        );
    }
}
