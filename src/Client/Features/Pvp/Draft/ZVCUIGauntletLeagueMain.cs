/*
 * Draws the draft while both sides pick, strike out and choose their leaders. Open and
 * RefreshDraftData both end in the same redraw of clock, squads, middle picture and list, while
 * UpdatePickAnimation sets the button, the notices and the turn animation from the room state. The
 * highlights it draws are kept in the other half of the class, whose click handlers InitUI binds
 * to the squads, the list and the button. Watchers get the same screen without the list.
 */
using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

/// <summary>
/// The draft from the first pick on. It knows no rules: <see cref="ZVCLeaguePVPMgr"/> says what is to be done, and sends what was chosen.
/// </summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_MAIN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIGauntletLeagueMain : SingleScreen<ZVCUIGauntletLeagueMain>
{
    public LeagueUserInfoUI m_UserLeft = null!;
    public LeagueUserInfoUI m_UserRight = null!;

    /// <summary>All but the list, whose room it takes where somebody only watches.</summary>
    public SceneObject m_rectCenterContent = null!;
    public SceneObject m_objSide = null!;
    public ZVCLeaguePvpUnitSelectList m_ZVCLeaguePvpUnitSelectList = null!;
    public ZVCUIComStateButton m_SelectConfirmButton = null!;
    public Label m_lbConfirm = null!;
    public ZVCUIComStateButton m_LeaveRoom = null!;
    public Label m_lbLeaveRoom = null!;
    public SceneObject m_objPickDisableScreen = null!;
    public SceneObject m_objWatingNotice = null!;
    public Animator? m_animatorStart;
    public Animator? m_animatorPick;
    public DraftClock m_Clock = null!;
    public ZVCUICharacterView m_CharacterView = null!;
    public DraftGuide m_PopupSequenceGuide = null!;

    /// <summary>Seconds until somebody speaks: his picture and his voice are each read in a frame of their own.</summary>
    const float VoiceDelay = 0.15f;

    (int UnitId, int SkinId) shownInTheMiddle;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override bool IgnoreBackButtonWhenOpen => true;

    public void Open(DateTime endTime)
    {
        Object.Show();
        m_animatorStart?.Play("MAIN_INTRO");
        UpdatePickAnimation();
        // Must come before the refresh: RefreshDraftData calls Open while IsOpen is false, so in
        // the other order the two would call each other without end.
        UIOpened();
        RefreshDraftData(endTime, roomStateChanged: false);
    }

    public void RefreshDraftData(DateTime endTime, bool roomStateChanged)
    {
        // The first refresh opens the screen, and Open comes back here with the same end time to
        // do the drawing.
        if (!IsOpen)
        {
            Open(endTime);
            return;
        }

        m_Clock.SetEndTime(endTime);
        UpdateUserInfo();
        UpdateCharacterView();
        UpdateSelectList();
    }

    public void UpdatePickAnimation()
    {
        // Without a room the state counts as INIT, so nothing here has to deal with null.
        var state = ZVCLeaguePVPMgr.DraftRoomData?.roomState ?? INIT;
        var isPlayer = !ZVCLeaguePVPMgr.IsObserver();
        // The player is awaited on his own pick turn, throughout PICK_ETC, and in BAN_OPPONENT
        // until he has struck somebody out.
        var isAwaited =
            ZVCLeaguePVPMgr.CanPickUnit(ZVCLeaguePVPMgr.MyTeamType)
            || state == PICK_ETC
            || (state == BAN_OPPONENT && !ZVCLeaguePVPMgr.HasBannedOpponent);
        if (isAwaited || !DraftTurns.IsTurn(state))
        {
            // Whoever reads somebody's file meanwhile would miss his turn, or the match.
            CandidateFiles.Close();
        }

        // A player sees either the button or the waiting notice, never both; a watcher sees
        // neither.
        m_SelectConfirmButton.Object.SetActive(isPlayer && isAwaited);
        m_objWatingNotice.SetActive(isPlayer && !isAwaited);
        m_objPickDisableScreen.SetActive(state == BAN_OPPONENT);
        m_lbConfirm.Text = ZVCStringTable.GetString(state == BAN_OPPONENT ? "SI_DRAFT_TAKE_AWAY" : "SI_DRAFT_PICK");
        // The first fitting line wins. States in which both sides act come first and states
        // without a turn next, so SideOf is only asked about a real turn. If that side is the left
        // team's the left animation plays, otherwise the right.
        m_animatorPick?.Play(
            state is BAN_OPPONENT or PICK_ETC ? "PICK_BOTH_IN"
            : !DraftTurns.IsTurn(state) ? "PICK_NONE"
            : DraftTurns.SideOf(state) == ZVCLeaguePVPMgr.GetLeftDraftTeamData()?.teamType ? "PICK_LEFT_IN"
            : "PICK_RIGHT_IN"
        );
    }

    public void SetLeaveRoomState() => DraftLeave.Offer(m_LeaveRoom, m_lbLeaveRoom);

    public void ShowSequenceGuidePopup(string text) => m_PopupSequenceGuide.Show(text);

    public void HideSequenceGuidePopup() => m_PopupSequenceGuide.Hide();

    public override void CloseInternal()
    {
        m_CharacterView.CleanUp();
        // Forgets who stood in the middle; otherwise the same unit would count as already shown at
        // the next opening, and the cleaned view would stay empty.
        shownInTheMiddle = default;
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_CharacterView.Init(null, static (_, _) => { });
        // The player's own squad is on the left, so a click there names a leader; a click on the
        // right names the opponent's unit to strike out.
        m_UserLeft.Init(OnClickSetLeaderUnit);
        m_UserRight.Init(OnClickBanPickedUnit);
        m_ZVCLeaguePvpUnitSelectList.Init(OnDeckUnitChangeClicked, null);
        ZVCUtil.SetBindFunction(m_SelectConfirmButton, OnClickConfirm);
        ZVCUtil.SetBindFunction(m_LeaveRoom, DraftLeave.Ask);
        m_SelectConfirmButton.Object.Hide();
        m_objWatingNotice.Hide();
        m_objPickDisableScreen.Hide();
        m_LeaveRoom.Object.Hide();
        m_PopupSequenceGuide.Object.Hide();
        // Settled once, when the screen is set up: for a watcher the side panel goes and the
        // centre is widened.
        if (ZVCLeaguePVPMgr.IsObserver())
        {
            m_rectCenterContent.OffsetMax = m_rectCenterContent.OffsetMax with { X = 0 };
            m_objSide.Hide();
        }
    }

    void UpdateUserInfo()
    {
        var isPrivate = ZVCLeaguePVPMgr.IsPrivate();
        if (ZVCLeaguePVPMgr.GetLeftDraftTeamData() is { } left)
        {
            // The left side can carry only a leader highlight and the right side only a ban
            // highlight; -1 fills the place of the other one.
            m_UserLeft.SetData(left, true, true, m_bSelectLeader, -1, m_currentSelectedLeaderIndex, isPrivate);
        }

        if (ZVCLeaguePVPMgr.GetRightDraftTeamData() is { } right)
        {
            m_UserRight.SetData(right, false, true, false, m_currentSelectedBanIndex, -1, isPrivate);
        }

        // Outside the step for ship, operator and leader both effects go off, whichever Open
        // method turned them on.
        if (!ZVCLeaguePVPMgr.CanPickETC())
        {
            ShowPickEffect(false, false);
        }
    }

    void ShowPickEffect(bool ship, bool helper)
    {
        m_UserLeft.ShowPickEffect(ship, helper);
        m_UserRight.ShowPickEffect(ship, helper);
    }

    /// <summary>Whom either side is thinking of. He speaks once, however often the room changes around him.</summary>
    void UpdateCharacterView()
    {
        // Nothing happens when nobody is considered or the same unit with the same skin is already
        // shown. A new skin on the same unit counts as somebody new.
        if (
            ZVCLeaguePVPMgr.DraftRoomData?.selectedUnit is not { unitId: > 0 } considered
            || shownInTheMiddle == (considered.unitId, considered.skinId)
        )
        {
            return;
        }

        shownInTheMiddle = (considered.unitId, considered.skinId);
        var unit = considered.ToUnit();
        m_CharacterView.SetCharacterIllust(unit, bAsync: true, bEnableBackground: false);
        // Drops a voice still waiting. If one unit is considered at 0 s and another at 0.1 s, the
        // first stays silent and the second speaks at 0.25 s.
        CancelCalls();
        CallLater(() => ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_BATTLE_READY, unit), VoiceDelay);
    }
}
