/*
 * Runs the ban phase that comes before the picks, drawing the room that ZVCLeaguePVPMgr holds. Its
 * own state is little more than the highlighted unit: a click in the candidate list sets it, and
 * the confirm button hands it to the manager. OpenCandidateList starts the phase and
 * RefreshBanProgress redraws it. RefreshMyBanUnitList fills the player's slots, and
 * ShowFinalResult swaps the list for the bans of both sides. Those who only watch take the same
 * path without the list.
 */
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>Before the picks, both sides ban two people for the whole draft. Then all four are shown.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_POPUP_GLOBAL_BAN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLeagueGlobalBan : SingleScreen<ZVCUIGauntletLeagueGlobalBan>
{
    /// <summary>
    /// Highlighted but not yet sent; null for nobody. Change it through SelectUnit, which keeps the
    /// mark in the list in step.
    /// </summary>
    ZVMUnitTempletBase? m_currentSelectedUnitTemplet;

    public DraftPlayer m_userSlotLeft = null!;
    public DraftPlayer m_userSlotRight = null!;

    /// <summary>The player's own bans, in their order.</summary>
    public SceneObject m_SelectedObject = null!;
    public Label m_SelectedCount = null!;
    public List<ZVCUIUnitSelectListSlotBase> m_SelectedUnitList = [];
    public SceneObject m_CandidateObject = null!;
    public ZVCLeaguePvpUnitSelectList m_ZVCLeaguePvpUnitSelectList = null!;
    public Animator? m_FinalResultAnimator;
    public SceneObject m_FinalResultObject = null!;

    /// <summary>Two of the left side, then two of the right.</summary>
    public List<ZVCUIUnitSelectListSlotBase> m_FinalResultUnitList = [];

    /// <summary>Who plays, at full length, for those who only watch.</summary>
    public ZVCUICharacterView m_LeftPlayer = null!;
    public ZVCUICharacterView m_RightPlayer = null!;
    public DraftClock m_Clock = null!;
    public InputField m_BanCandidateSearchInputField = null!;
    public ZVCUIComStateButton m_BanCandidateSearchButton = null!;
    public ZVCUIComStateButton m_BanSelectConfirm = null!;
    public ZVCUIComStateButton m_LeaveRoom = null!;
    public Label m_lbLeaveRoom = null!;
    public SceneObject m_objWatingNotice = null!;
    public DraftGuide m_PopupSequenceGuide = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override bool IgnoreBackButtonWhenOpen => true;

    /// <summary>
    /// Somebody who only watches has no team of his own, so a missing team tells him from a player.
    /// </summary>
    static bool IsPlayer => ZVCLeaguePVPMgr.GetMyDraftTeamData() is not null;

    public void RefreshBanProgress()
    {
        // The room and both sides must be there; otherwise the screen keeps what it showed before.
        if (
            ZVCLeaguePVPMgr.DraftRoomData is not { } room
            || ZVCLeaguePVPMgr.GetLeftDraftTeamData() is not { } left
            || ZVCLeaguePVPMgr.GetRightDraftTeamData() is not { } right
        )
        {
            return;
        }

        m_Clock.SetEndTime(room.stateEndTime);
        ShowSide(m_userSlotLeft, left, isOpponent: false);
        ShowSide(m_userSlotRight, right, isOpponent: true);
        if (ZVCLeaguePVPMgr.IsObserver())
        {
            Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_BAN_OBSERVER");
            ShowPlayer(m_LeftPlayer, left);
            ShowPlayer(m_RightPlayer, right);
        }

        // The left side stands for the player's own. While he bans, the button and the notice
        // exclude each other: with two bans allowed, one made leaves the button, and the second
        // swaps it for the notice. In other room states, and for watchers, both are off.
        var isBanning = room.roomState == DRAFT_PVP_ROOM_STATE.BAN_ALL && IsPlayer;
        var isDone = HasBanned(left);
        m_BanSelectConfirm.Object.SetActive(isBanning && !isDone);
        m_objWatingNotice.SetActive(isBanning && isDone);
        m_ZVCLeaguePvpUnitSelectList.RefreshStates();
    }

    public void OpenCandidateList()
    {
        // Watchers get no list and no guide from here, but the refresh below still gives them the
        // clock, both sides and their own guide.
        if (IsPlayer)
        {
            m_SelectedObject.Show();
            m_CandidateObject.Show();
            m_ZVCLeaguePvpUnitSelectList.Open(bAnimate: false, ZVM_UNIT_TYPE.NUT_NORMAL, ZVCUIDeckViewer.DeckViewerMode.LeaguePvPGlobalBan);
            Guide("SI_DRAFT_BAN_GUIDE");
        }

        RefreshBanProgress();
    }

    public void ShowFinalResult()
    {
        // This has to come before the hiding: for a watcher it shows both full-length players and
        // a guide, which would otherwise lie over the result.
        RefreshBanProgress();
        m_SelectedObject.Hide();
        m_CandidateObject.Hide();
        m_ZVCLeaguePvpUnitSelectList.Close();
        m_LeaveRoom.Object.Hide();
        m_PopupSequenceGuide.Hide();
        m_LeftPlayer.Object.Hide();
        m_RightPlayer.Object.Hide();
        var (left, right) = (ZVCLeaguePVPMgr.GetLeftDraftTeamData(), ZVCLeaguePVPMgr.GetRightDraftTeamData());
        foreach (var (place, slot) in m_FinalResultUnitList.Index())
        {
            // With two bans a side, places 0 and 1 are the left side's bans 0 and 1, and places 2
            // and 3 are the right side's 0 and 1. A missing side or ban becomes 0, which empties
            // the slot.
            var side = place < ZVCLeaguePVPMgr.MaxGlobalBanCount ? left : right;
            Show(slot, side?.globalBanUnitIdList.ElementAtOrDefault(place % ZVCLeaguePVPMgr.MaxGlobalBanCount) ?? 0);
        }

        m_FinalResultObject.Show();
        m_FinalResultAnimator?.Play("BAN_LIST_INTRO");
        ZVCSoundManager.PlaySound("FX_UI_TITLE_IN_TEST", 1, 0, 0);
    }

    public void RefreshMyBanUnitList(List<int> banUnitList, int oponentTeamBanCount)
    {
        m_SelectedCount.Text = $"{banUnitList.Count}/{ZVCLeaguePVPMgr.MaxGlobalBanCount}";
        // The guide only changes when the player is through and the opponent isn't: 2 against 1
        // shows it, 2 against 2 leaves the guide alone.
        if (banUnitList.Count == ZVCLeaguePVPMgr.MaxGlobalBanCount && oponentTeamBanCount < ZVCLeaguePVPMgr.MaxGlobalBanCount)
        {
            Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_OPPONENT");
        }

        foreach (var (place, slot) in m_SelectedUnitList.Index())
        {
            // Past the end of the list this gives 0, so with one ban made the second slot is
            // hidden.
            Show(slot, banUnitList.ElementAtOrDefault(place));
        }
    }

    /// <summary>Called when the server has taken the ban.</summary>
    public void BanSelectedUnit() => SelectUnit(null);

    public void SetLeaveRoomState() => DraftLeave.Offer(m_LeaveRoom, m_lbLeaveRoom);

    public override void CloseInternal()
    {
        m_ZVCLeaguePvpUnitSelectList.Close();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        // This screen takes the callback that hands over a templet, as the ban request needs a
        // templet and not a uid. The main screen uses the other one.
        m_ZVCLeaguePvpUnitSelectList.Init(null, SelectUnit);
        ZVCUtil.SetBindFunction(m_BanSelectConfirm, OnClickSelectConfirm);
        ZVCUtil.SetBindFunction(m_LeaveRoom, DraftLeave.Ask);
        ZVCUtil.SetBindFunction(m_BanCandidateSearchButton, OnClickSearch);
        m_BanCandidateSearchInputField.Submitted.Add(_ => OnClickSearch());
        foreach (var part in (SceneObject[])[m_SelectedObject, m_CandidateObject, m_FinalResultObject, m_objWatingNotice])
        {
            part.Hide();
        }

        m_BanSelectConfirm.Object.Hide();
        m_LeaveRoom.Object.Hide();
        m_PopupSequenceGuide.Object.Hide();
        // Puts the count at zero and hides the slots, so nothing is left from the layout before
        // the first real list arrives.
        RefreshMyBanUnitList([], 0);
        UIOpened();
    }

    static bool HasBanned(DraftPvpRoomData.DraftTeamData side) => side.globalBanUnitIdList.Count >= ZVCLeaguePVPMgr.MaxGlobalBanCount;

    static void ShowSide(DraftPlayer slot, DraftPvpRoomData.DraftTeamData side, bool isOpponent)
    {
        slot.SetData(side.userProfileData, isOpponent, ZVCLeaguePVPMgr.IsPrivate());
        // The first-pick mark follows team A1, on whichever side of the screen that team stands.
        slot.FirstPick?.SetActive(side.teamType == ZVM_TEAM_TYPE.NTT_A1);
        slot.SetBanProgressFinished(HasBanned(side));
    }

    static void ShowPlayer(ZVCUICharacterView view, DraftPvpRoomData.DraftTeamData side)
    {
        var person = side.userProfileData.commonProfile;
        view.Object.Show();
        // Refreshes come repeatedly while the phase runs, so the picture is only set when the unit
        // or its skin differs from the one shown.
        if (view.IsDiffrentCharacter(person.mainUnitId, person.mainUnitSkinId))
        {
            view.SetCharacterIllust(person.mainUnitId, person.mainUnitSkinId);
        }
    }

    static void Show(ZVCUIUnitSelectListSlotBase slot, int unitId)
    {
        // An id of 0 means an empty place; it hides the slot and is never looked up.
        slot.Object.SetActive(unitId != 0);
        if (unitId != 0)
        {
            slot.SetData(ZVMUnitTempletBase.Find(unitId), 0, false, null as ZVCUIUnitSelectListSlotBase.OnSelectThisSlot);
        }
    }

    void Guide(string key) => m_PopupSequenceGuide.Show(ZVCStringTable.GetString(key));

    /// <summary>
    /// Null takes the highlight away, since the list is then told to mark id 0.
    /// </summary>
    void SelectUnit(ZVMUnitTempletBase? unit)
    {
        m_currentSelectedUnitTemplet = unit;
        m_ZVCLeaguePvpUnitSelectList.Mark(unit?.m_UnitID ?? 0);
    }

    /// <summary>
    /// Does nothing while nobody is highlighted. The highlight survives the request, and is cleared
    /// when BanSelectedUnit is called.
    /// </summary>
    void OnClickSelectConfirm()
    {
        if (m_currentSelectedUnitTemplet is { } unit)
        {
            ZVCLeaguePVPMgr.SelectGlobalBanUnit(unit);
        }
    }

    void OnClickSearch() => m_ZVCLeaguePvpUnitSelectList.UpdateSearchString(m_BanCandidateSearchInputField.Text);
}
