using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;
using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;

namespace Veltrane.Client;

// What the server says, from the first room to the battle or to the end of the draft.
public static partial class ZVCLeaguePVPMgr
{
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT notice)
    {
        ZVCPopupOKCancel.ClosePopupBox();
        ZVC_SCEN_GAUNTLET_MATCH.ZVCUIGuantletMatch?.OnRecv(notice);
        InitDraftRoom(notice.roomData);
    }

    public static void OnRecv(ZVMPacket_LEAGUE_PVP_UPDATED_NOT notice)
    {
        var room = notice.roomData;
        if (!m_LeagueRoomStarted)
        {
            m_ReservedPvpRoomData = room;
            Log.Info($"[League][Relogin] Reserved Roomdata [{room.roomState}]");
            return;
        }

        if (m_DraftPvpRoomData is not { roomState: var before })
        {
            // The battle has begun.
            return;
        }

        m_DraftPvpRoomData = room;
        if (before != room.roomState)
        {
            Log.Info($"[League][RoomStateChanged] [{before}] -> [{room.roomState}]");
            OnRoomStateChanged();
        }
        else if (room.roomState <= BAN_COMPLETE)
        {
            RefreshBanProgress();
        }
        else
        {
            RefreshPickProgress(roomStateChanged: false);
            if (DraftTurns.IsTurn(room.roomState))
            {
                ShowPickNotice();
            }
        }
    }

    public static void OnRecv(ZVMPacket_DRAFT_PVP_GLOBAL_BAN_ACK reply) => GlobalBan?.BanSelectedUnit();

    public static void OnRecv(ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK reply)
    {
        if (m_requestedBanIndex != -1 && GetRightDraftTeamData() is { } theirs)
        {
            (theirs.banishedUnitIndex, m_requestedBanIndex) = (m_requestedBanIndex, -1);
        }

        Main?.OnRecv(reply);
        if (m_DraftPvpRoomData is not null)
        {
            RefreshPickProgress(roomStateChanged: false);
            if (State == BAN_OPPONENT)
            {
                Guide("SI_DP_GAUNTLET_LEAGUE_PICK_SEQUENCE_WAIT");
            }
        }
    }

    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_SHIP_ACK reply) => Main?.OpenOperatorSelect(IsObserver());

    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_OPERATOR_ACK reply) => Main?.OpenLeaderSelect();

    public static void OnRecv(ZVMPacket_DRAFT_PVP_PICK_LEADER_ACK reply) => ShowChoicesMade();

    /// <summary>Called when the battle begins.</summary>
    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT notice)
    {
        m_DraftPvpRoomData = null;
        m_myTeamType = ZVM_TEAM_TYPE.NTT_INVALID;
    }

    /// <returns>False when it concerns something else.</returns>
    public static bool OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK reply)
    {
        if (!IsInRoomScene)
        {
            return false;
        }

        ZVCPopupOKCancel.ClosePopupBox();
        CancelAllProcess();
        return true;
    }

    /// <inheritdoc cref="OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK)"/>
    public static bool OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_NOT notice)
    {
        if (!IsInRoomScene)
        {
            return false;
        }

        if (!IsPlayer(notice.targetUserUid))
        {
            Log.Debug($"[PrivatePvpRoom] TargetUser[{notice.targetUserUid}] CancelType[{notice.cancelType}]");
            return false;
        }

        ZVCPopupOKCancel.ClosePopupBox();
        CancelAllProcess();
        ZVCPopupMessageManager.AddPopupMessage(ZVCPrivatePVPMgr.CancelText(notice.cancelType));
        return true;
    }

    /// <summary>Somebody has given up before the battle: its result is shown all the same.</summary>
    /// <returns>False outside a draft.</returns>
    public static bool OnRecv(ZVMPacket_GAME_END_NOT notice)
    {
        if (!IsInRoomScene)
        {
            return false;
        }

        var outcome = notice.pvpResultData is { } outcomeData
            ? ZVCPacketHandlersLobby.OutcomeOf(outcomeData.result)
            : ZVCUIResult.BATTLE_RESULT_TYPE.BRT_LOSE;
        ZVCPublisherModule.Statistics.LogClientAction(ZVCPublisherModule.ZVCPMStatistics.eClientAction.PvPGameFinished, (int)outcome);
        // Before the standing changes: the result shows the way from there.
        var result = ZVCUIResult.MakePvPResultData(outcome, notice.pvpResultData?.pvpPoint, new(), ZVM_GAME_TYPE.NGT_PVP_LEAGUE);
        ZVCUIGauntletResult.SetResultData(result);
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(NGLT_LEAGUE);
        if (notice.pvpResultData is { } data)
        {
            ZVCPacketHandlersLobby.UpdateLeagueGiveupUserData(data);
        }

        ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemInfo(notice.costItemDataList);
        if (result is not null)
        {
            ZVC_SCEN_GAME.ShowPvpResult(result, ZVM_GAME_TYPE.NGT_PVP_LEAGUE);
        }

        // A later draft may first be heard of through a reconnect, and would be taken for this one.
        ResetData();
        return true;
    }

    /// <summary>A join reply has a draft, which may be another than the one that was left.</summary>
    public static void ProcessReLogin(DraftPvpRoomData room)
    {
        if (m_LeagueRoomStarted && IsInRoomScene)
        {
            // The step begins anew: the reply to a choice may have been lost.
            m_DraftPvpRoomData = room;
            UpdateMyTeamType();
            OnRoomStateChanged();
            return;
        }

        InitDraftRoom(
            new()
            {
                stateEndTime = room.stateEndTime,
                draftTeamDataA = room.draftTeamDataA,
                draftTeamDataB = room.draftTeamDataB,
            }
        );
        m_ReservedPvpRoomData = room;
    }

    /// <summary>Goes back to the arena's lobby.</summary>
    public static void CancelAllProcess()
    {
        var tab = m_DraftPvpRoomData is null || IsPrivate() ? NGLT_PRIVATE : NGLT_LEAGUE;
        ResetData();
        if (IsInRoomScene)
        {
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(tab);
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
        }
    }
}
