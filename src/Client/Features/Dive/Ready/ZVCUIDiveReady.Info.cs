/*
 * Shows what is known of the chosen dive and starts it or returns to it. OpenDiveInfo clears the
 * selection and the jump toggle, then UpdateDiveInfo writes all texts, buttons and rewards from
 * the user's data. Three facts decide what is shown: whether the dive is unlocked, whether it is
 * cleared and whether it is the one already running. OnClickDive serves both dive buttons and
 * checks again whether the dive is running. The list m_lstSelectedDeckIndex is shared with the
 * squad slots and is what the start request sends.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

// What is known of the chosen dive.
public sealed partial class ZVCUIDiveReady
{
    const string PlaceBundle = "AB_UI_DIVE_BACKDROP";

    public Image m_imgBackdrop = null!;
    public SceneObject m_ZVM_UI_DIVE_BG_NORMAL = null!;
    public SceneObject m_ZVM_UI_DIVE_BG_HURDLE = null!;
    public SceneObject m_ZVM_UI_DIVE_INFO = null!;
    public Animator m_ZVM_UI_DIVE_INFO_Animator = null!;
    public Label m_ZVM_UI_DIVE_INFO_TITLE_TEXT = null!;
    public Label m_ZVM_UI_DIVE_INFO_SUBTITLE_TEXT = null!;
    public Label m_ZVM_UI_DIVE_INFO_LEVEL_COUNT = null!;
    public Label m_ZVM_UI_DIVE_INFO_AREA_COUNT = null!;
    public SceneObject m_ZVM_UI_DIVE_INFO_CLEARED = null!;
    public Label m_lbLocked = null!;
    public Label m_ZVM_UI_DIVE_INFO_REWARD_TEXT = null!;
    public List<ZVCUISlot> m_lstZVCUISlot = [];
    public ZVCUIComStateButton m_ZVM_UI_DIVE_INFO_BUTTON_DIVE = null!;
    public Label m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_COUNT = null!;
    public Image m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_ICON = null!;
    public SceneObject m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_FX = null!;
    public ZVCUIComStateButton m_ZVM_UI_DIVE_INFO_BUTTON_REDIVE = null!;

    void InitInfo()
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_INFO_BUTTON_DIVE, OnClickDive);
        ZVCUtil.SetHotkey(m_ZVM_UI_DIVE_INFO_BUTTON_DIVE, HotkeyEventType.Confirm);
        // Both buttons share a handler and a hotkey. UpdateDiveInfo shows this one only for a
        // running dive and the other only for one that is not running.
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_INFO_BUTTON_REDIVE, OnClickDive);
        ZVCUtil.SetHotkey(m_ZVM_UI_DIVE_INFO_BUTTON_REDIVE, HotkeyEventType.Confirm);
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_INFO_BUTTON_AUTO_SQUAD, OnClickAutoSquadSet);
        m_lstZVCUIDiveReadySquadSlot.ForEach(slot => slot.SetSelectedEvent(OnSelectedSquad));
        m_lstZVCUISlot.ForEach(static slot => slot.Init());
    }

    void OpenDiveInfo()
    {
        // Asked before Show, after which the panel would always count as visible. The intro is
        // replayed by hand only when one dive follows another in an open panel.
        if (m_ZVM_UI_DIVE_INFO.ActiveSelf)
        {
            m_ZVM_UI_DIVE_INFO_Animator.Play("ZVM_UI_DIVE_INFO_INTRO");
        }

        m_ZVM_UI_DIVE_INFO.Show();
        m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_FX.Hide();
        // Squads chosen for another dive must not be carried over; for a running dive
        // UpdateDiveInfo fills the list again.
        m_lstSelectedDeckIndex.Clear();
        m_tglJump.Select(false);
        UpdateDiveInfo();
    }

    void CloseDiveInfo()
    {
        m_ZVM_UI_DIVE_INFO.Hide();
        m_lstSelectedDeckIndex.Clear();
        // Without a chosen dive the normal background is the default.
        ShowBackground(isHard: false);
    }

    void ShowBackground(bool isHard)
    {
        m_ZVM_UI_DIVE_BG_NORMAL.SetActive(!isHard);
        m_ZVM_UI_DIVE_BG_HURDLE.SetActive(isHard);
    }

    void UpdateDiveInfo()
    {
        if (User is not { } user)
        {
            return;
        }

        var isRunning = CheckSameSelectedAndOnGoing();
        if (isRunning)
        {
            // A running dive shows the squads it was started with, so whatever was selected is
            // replaced by them.
            m_lstSelectedDeckIndex.Clear();
            m_lstSelectedDeckIndex.AddRange(
                user.m_DiveGameData!.Player!.Squads.Values.Select(static squad => new ZVMDeckIndex(
                    ZVM_DECK_TYPE.NDT_NORMAL,
                    squad.DeckIndex
                ))
            );
        }

        // Comes before the check for a dive, so that the squad slots are renewed even when none is
        // chosen.
        UpdateSquadSlots();
        if (GetSelectedDiveTemplet() is not { } dive)
        {
            ShowBackground(isHard: false);
            m_tglJump.Select(false);
            m_tglJump.Object.Hide();
            return;
        }

        var (isUnlocked, isCleared) = (ZVCUIDiveReadySlot.IsUnlocked(dive), user.CheckDiveClear(dive.StageID));
        ShowBackground(dive.GetCommonDifficultyData());
        // If the dive's picture cannot be loaded, the one already shown stays.
        m_imgBackdrop.Sprite =
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(PlaceBundle, dive.BackgroundFilename, tryParseAssetName: true)
            ?? m_imgBackdrop.Sprite;
        m_ZVM_UI_DIVE_INFO_TITLE_TEXT.Text = dive.Get_STAGE_NAME();
        m_ZVM_UI_DIVE_INFO_SUBTITLE_TEXT.Text = dive.Get_STAGE_NAME_SUB();
        m_ZVM_UI_DIVE_INFO_LEVEL_COUNT.Text = isUnlocked ? $"{dive.StageLevel}" : "?";
        // With the boss's, as the board counts them down.
        m_ZVM_UI_DIVE_INFO_AREA_COUNT.Text = isUnlocked ? $"{dive.RandomSetCount + 1}" : "?";
        m_ZVM_UI_DIVE_INFO_CLEARED.SetActive(isCleared);
        m_lbLocked.Object.SetActive(!isUnlocked);
        // Keeps the player's tick only while the dive can still be started: for a dive that is
        // locked, cleared or running the toggle is turned off, so a hidden tick cannot change the
        // cost or the request.
        m_tglJump.Select(m_tglJump.m_bChecked && isUnlocked && !isCleared && !isRunning);
        m_tglJump.Object.SetActive(isUnlocked && !isCleared && !isRunning);
        // An unlocked dive that is missing from the user's dive history shows the toggle, but
        // locked.
        m_tglJump.SetLock(!isUnlocked || !user.CheckDiveHistory(dive.StageID));
        m_ZVM_UI_DIVE_INFO_BUTTON_AUTO_SQUAD.Object.SetActive(isUnlocked && !isCleared && !isRunning);
        // An unlocked running dive offers the return even if it was cleared before; a cleared one
        // that is not running offers neither button.
        m_ZVM_UI_DIVE_INFO_BUTTON_REDIVE.Object.SetActive(isUnlocked && isRunning);
        m_ZVM_UI_DIVE_INFO_BUTTON_DIVE.Object.SetActive(isUnlocked && !isCleared && !isRunning);
        ShowRewards(dive, isCleared);
        UpdateDiveCost();
        // Last, because it asks whether the dive button is shown, which is decided above.
        UpdateDiveButtonEffect();
    }

    void ShowRewards(ZVMDiveTemplet dive, bool isCleared)
    {
        m_ZVM_UI_DIVE_INFO_REWARD_TEXT.Text = GetString(
            dive.IsEventDive ? "SI_DP_DIVE_READY_EXPLORE_REWARD" : "SI_DP_DIVE_READY_FIRST_REWARD"
        );
        // Zip stops at the shorter list: with 3 slots and 5 rewards the last two rewards are not
        // shown.
        foreach (var (slot, reward) in m_lstZVCUISlot.Zip(dive.FirstRewardList))
        {
            // A reward of type RT_NONE hides its slot instead of leaving a gap with old data in
            // view.
            slot.SetActive(reward.FIRSTREWARD_TYPE != ZVM_REWARD_TYPE.RT_NONE);
            if (reward.FIRSTREWARD_TYPE != ZVM_REWARD_TYPE.RT_NONE)
            {
                slot.SetData(SlotData.MakeRewardTypeData(reward.FIRSTREWARD_TYPE, reward.FIRSTREWARD_ID, reward.FIRSTREWARD_QUANTITY));
                slot.SetOnClickAction(SlotClickType.Tooltip);
                slot.SetCompleteMark(isCleared);
            }
        }
    }

    /// <summary>
    /// Lit when the dive button is shown and the squads are complete: a SquadCount of 3 needs 3
    /// selected. Without a dive the comparison with null is false and the effect stays off.
    /// </summary>
    void UpdateDiveButtonEffect() =>
        m_ZVM_UI_DIVE_INFO_BUTTON_DIVE_FX.SetActive(
            m_ZVM_UI_DIVE_INFO_BUTTON_DIVE.Object.ActiveSelf && m_lstSelectedDeckIndex.Count >= GetSelectedDiveTemplet()?.SquadCount
        );

    void OnClickDive()
    {
        // A running dive is only entered again, so neither squads nor cost are checked and no
        // request is sent.
        if (CheckSameSelectedAndOnGoing())
        {
            ZVC_SCEN_DIVE.SetIntro(true);
            ZVCScenManager.GetScenManager()!.ScenChangeFade(ZVM_SCEN_ID.NSI_DIVE);
            return;
        }

        // One squad is enough to start; the full SquadCount matters only for the button's effect.
        if (m_lstSelectedDeckIndex.Count == 0)
        {
            Prompts.Tell("SI_DP_DIVE_NO_SELECT_DECK");
            return;
        }

        if (GetSelectedDiveTemplet() is not { } dive)
        {
            return;
        }

        // The cost depends on the city and on the jump, so it is worked out at the press with the
        // toggle as it stands.
        var cost = ZVCDiveManager.GetDiveCost(dive, m_cityID, m_tglJump.m_bChecked);
        // Holding exactly the cost is enough: with a cost of 10, 10 items pass and 9 open the
        // popup for missing items.
        if (Holdings.Count(dive.StageReqItemId) < cost)
        {
            ZVCPopupItemLack.OpenAfterAdOffer(dive.StageReqItemId, cost);
            return;
        }

        // Only asks for the start; the scene is not changed here, unlike for a running dive.
        ZVCPacketSender.Send_ZVMPacket_DIVE_START_REQ(
            m_cityID,
            dive.StageID,
            m_lstSelectedDeckIndex.ConvertAll(static deck => (int)deck.m_iIndex),
            m_tglJump.m_bChecked
        );
    }
}
