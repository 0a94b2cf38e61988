/*
 * Keeps what the player has highlighted in the draft and turns the confirm button into the
 * matching request. The Open methods each begin a step: they set the list type or the leader flag
 * and show the guide. Clicks then fill the uid, the leader's place or the ban's place, which
 * ClearSelection resets together. OnClickConfirm reads the room state first, then the leader flag,
 * then the list type, and sends through ZVCLeaguePVPMgr.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

// What the player has highlighted, and what the amber button makes of it.
public sealed partial class ZVCUIGauntletLeagueMain
{
    /// <summary>
    /// Decides which clicks in the list count and which request ConfirmListed sends.
    /// </summary>
    ZVM_UNIT_TYPE m_eCurrentSelectListType = NUT_NORMAL;

    /// <summary>The uid selected in the open list; 0 for none.</summary>
    long m_currentSelectedUID;
    /// <summary>
    /// Here and for the ban, -1 means none, because 0 is the first place in a squad.
    /// </summary>
    int m_currentSelectedLeaderIndex = -1;
    int m_currentSelectedBanIndex = -1;
    /// <summary>
    /// True from OpenLeaderSelect until ClearSelection; meanwhile the confirm button means the
    /// leader and not the list.
    /// </summary>
    bool m_bSelectLeader;

    public void OpenUnitSelect() => OpenDeckSelectList(NUT_NORMAL);

    public void OpenShipSelect(bool bObserver)
    {
        ShowPickEffect(true, false);
        if (bObserver)
        {
            Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_ETC_OBSERVER");
            return;
        }

        OpenDeckSelectList(NUT_SHIP);
        Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_SHIP");
    }

    public void OpenOperatorSelect(bool bObserver)
    {
        Guide(bObserver ? "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_OPERATOR_OBSERVER" : "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_OPERATOR");
        ShowPickEffect(false, true);
        if (bObserver)
        {
            return;
        }

        // With no user data the comparison is false too, so that case goes the same way as an army
        // without operators.
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetCurrentOperatorCount() > 0)
        {
            OpenDeckSelectList(NUT_OPERATOR);
            return;
        }

        // Nobody to choose from.
        ClearSelection();
        // The type must be set before the confirm, which reads it. ClearSelection has left uid 0
        // and dropped the leader flag, so while CanPickETC holds, an operator request with uid 0
        // goes out and the draft moves on without a click.
        m_eCurrentSelectListType = NUT_OPERATOR;
        OnClickConfirm();
    }

    public void OpenLeaderSelect()
    {
        ShowPickEffect(false, false);
        Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_LEADER");
        // Has to be set before UpdateUserInfo below, which passes it on to the left side's
        // display.
        m_bSelectLeader = true;
        m_objPickDisableScreen.Show();
        m_lbConfirm.Text = ZVCStringTable.GetString("SI_DRAFT_LEADER");
        UpdateUserInfo();
    }

    /// <summary>Called when the player has chosen all there is to choose.</summary>
    public void ApplyPickETCResults()
    {
        ShowPickEffect(false, false);
        m_objPickDisableScreen.Show();
        m_objWatingNotice.Show();
        m_SelectConfirmButton.Object.Hide();
        ClearSelection();
        UpdateUserInfo();
    }

    public void OnRecv(ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK reply)
    {
        m_currentSelectedBanIndex = -1;
        m_SelectConfirmButton.Object.Hide();
        m_objWatingNotice.Show();
    }

    void Guide(string key) => ShowSequenceGuidePopup(ZVCStringTable.GetString(key));

    void OpenDeckSelectList(ZVM_UNIT_TYPE type)
    {
        // Clearing first keeps a uid from the former list from being confirmed as another type,
        // such as a unit's uid in a ship request.
        ClearSelection();
        m_eCurrentSelectListType = type;
        m_ZVCLeaguePvpUnitSelectList.Open(bAnimate: true, type, ZVCUIDeckViewer.DeckViewerMode.LeaguePvPMain);
        UpdateUserInfo();
    }

    void ClearSelection()
    {
        m_ZVCLeaguePvpUnitSelectList.Mark(0);
        (m_currentSelectedUID, m_currentSelectedLeaderIndex, m_currentSelectedBanIndex, m_bSelectLeader) = (0, -1, -1, false);
    }

    /// <summary>Whoever was highlighted may have been taken meanwhile.</summary>
    void UpdateSelectList()
    {
        m_ZVCLeaguePvpUnitSelectList.RefreshStates();
        // Only units are checked again; a highlighted ship or operator stays as it is.
        if (m_eCurrentSelectListType == NUT_NORMAL && !m_ZVCLeaguePvpUnitSelectList.CanChoose(m_currentSelectedUID))
        {
            m_currentSelectedUID = 0;
            m_ZVCLeaguePvpUnitSelectList.Mark(0);
        }
    }

    void OnDeckUnitChangeClicked(long uid, ZVM_UNIT_TYPE type)
    {
        Log.Debug($"[League][Clicked - unit] Type[{type}] - UID[{uid}]");
        // Drops a click for a type other than the open one, so the uid and the current type belong
        // together.
        if (type != m_eCurrentSelectListType)
        {
            return;
        }

        m_currentSelectedUID = uid;
        m_ZVCLeaguePvpUnitSelectList.Mark(uid);
        if (type == NUT_NORMAL)
        {
            // A unit is reported as soon as it is highlighted. That is not the pick, which
            // ConfirmListed sends later.
            ZVCLeaguePVPMgr.Send_ZVMPacket_DRAFT_PVP_SELECT_UNIT_REQ(uid);
        }
    }

    void OnClickSetLeaderUnit(int place)
    {
        Log.Debug("[League][Clicked - SetLeaderUnit]");
        // A leader can be highlighted only while the own team has none, and never at the place the
        // opponent struck out: with banishedUnitIndex 2, a click on place 2 does nothing and one
        // on place 3 counts.
        if (
            m_bSelectLeader
            && ZVCLeaguePVPMgr.CanPickETC()
            && ZVCLeaguePVPMgr.GetMyDraftTeamData() is { leaderIndex: -1 } own
            && place != own.banishedUnitIndex
        )
        {
            m_currentSelectedLeaderIndex = place;
            UpdateUserInfo();
        }
    }

    void OnClickBanPickedUnit(int place)
    {
        Log.Debug("[League][Clicked - BanPickedUnit]");
        // The right side is the opponent's. Once one of its places is struck out,
        // banishedUnitIndex is no longer -1 and further clicks are ignored.
        if (
            ZVCLeaguePVPMgr.DraftRoomData?.roomState == BAN_OPPONENT
            && !ZVCLeaguePVPMgr.IsObserver()
            && ZVCLeaguePVPMgr.GetRightDraftTeamData() is { banishedUnitIndex: -1 }
        )
        {
            m_currentSelectedBanIndex = place;
            UpdateUserInfo();
        }
    }

    void OnClickConfirm()
    {
        // The room state goes before the leader flag, so during the opponent ban the button can
        // only send a ban.
        if (ZVCLeaguePVPMgr.DraftRoomData?.roomState == BAN_OPPONENT)
        {
            ConfirmOrGuide(
                m_currentSelectedBanIndex,
                ZVCLeaguePVPMgr.Send_ZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ,
                "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_LOCAL_BAN"
            );
        }
        else if (m_bSelectLeader)
        {
            ConfirmOrGuide(
                m_currentSelectedLeaderIndex,
                ZVCLeaguePVPMgr.Send_ZVMPacket_DRAFT_PVP_PICK_LEADER_REQ,
                "SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_LEADER"
            );
        }
        else
        {
            ConfirmListed();
        }
    }

    void ConfirmOrGuide(int place, Action<int> send, string guide)
    {
        // Place 0 is a real choice and is sent; -1 repeats the guide and sends nothing.
        if (place >= 0)
        {
            send(place);
        }
        else
        {
            Guide(guide);
        }
    }

    void ConfirmListed()
    {
        var uid = m_currentSelectedUID;
        // When no case fits, such as no unit highlighted or not the player's turn, the click has
        // no effect.
        switch (m_eCurrentSelectListType)
        {
            case NUT_NORMAL when uid != 0 && ZVCLeaguePVPMgr.CanPickUnit(ZVCLeaguePVPMgr.MyTeamType):
                Log.Debug($"[League][UnitPick - confirm] UID[{uid}]");
                ZVCLeaguePVPMgr.Send_ZVMPacket_DRAFT_PVP_PICK_UNIT_REQ(uid);
                break;
            case NUT_SHIP when uid != 0 && ZVCLeaguePVPMgr.CanPickETC():
                Log.Debug($"[League][ShipPick - confirm] UID[{uid}]");
                ZVCLeaguePVPMgr.Send_ZVMPacket_DRAFT_PVP_PICK_SHIP_REQ(uid);
                break;
            // Unlike units and ships, uid 0 passes here, because OpenOperatorSelect confirms that
            // way for a player without operators.
            case NUT_OPERATOR when ZVCLeaguePVPMgr.CanPickETC():
                Log.Debug($"[League][OperatorPick - confirm] UID[{uid}]");
                ZVCLeaguePVPMgr.Send_ZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ(uid);
                break;
        }
    }
}
