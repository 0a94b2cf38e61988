using static Veltrane.Model.ZVM_GAME_STATE;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// What the server says. The handlers pass on what rooms share with matches of two; a room's own messages mean nothing without rooms.
public static partial class ZVCPrivatePVPRoomMgr
{
    static bool IsOn => ZVCPacketHandlersLobby.HasRooms;

    static ZVM_SCEN_ID? NowScene => ZVCScenManager.GetScenManager()?.GetNowScenID();

    /// <summary>A join reply has the room that was left.</summary>
    public static void ProcessReLogin(ZVMPvpGameLobbyState lobby)
    {
        m_pvpGameLobbyState = lobby;
        Follow(lobby);
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK message)
    {
        if (IsOn)
        {
            m_pvpGameLobbyState = message.lobbyState;
            ChangeScene(NSI_GAUNTLET_PRIVATE_ROOM);
        }
    }

    public static void OnRecv(ZVMPacket_PVP_ROOM_INVITE_ACK message)
    {
        if (IsOn && m_targetFriendListData is { } friend)
        {
            isInviteSender = true;
            ZVCPopupGauntletInvite.OpenOKTimerBox(
                friend,
                m_pvpGameLobbyState?.config ?? PrivateGameConfig,
                ZVCPrivatePVPMgr.WaitTimeSenderInviteReq,
                Send_ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ
            );
        }
    }

    public static void OnRecv(ZVMPacket_PVP_ROOM_INVITE_NOT message)
    {
        if (!IsOn)
        {
            return;
        }

        var sender = message.senderProfile.commonProfile.userUid;
        // A later invitation takes the place of one that is being read.
        if (isInviteSender || !ZVCPrivatePVPMgr.IsAtLeisure)
        {
            Send_ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ(accept: false, sender);
            return;
        }

        (m_targetProfile, m_currentInviteUserUID) = (message.senderProfile, sender);
        ZVCPrivatePVPMgr.WakeHome();
        ZVCPopupGauntletInvite.OpenOKCancelTimerBox(
            message.senderProfile,
            message.config,
            message.timeoutDurationSec,
            static () => Send_ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ(accept: true, m_currentInviteUserUID),
            static () =>
            {
                Send_ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ(accept: false, m_currentInviteUserUID);
                CancelAllProcess();
            }
        );
    }

    /// <summary>Also the answer to leaving the choice of squads. While people gather, only the invitation ends.</summary>
    public static void OnRecv(ZVMPacket_PVP_ROOM_CANCEL_INVITE_ACK message)
    {
        if (!IsOn)
        {
            return;
        }

        ZVCPopupOKCancel.ClosePopupBox();
        if (isInviteSender || m_pvpGameLobbyState is { gameState: NGS_LOBBY_MATCHING })
        {
            CancelInviteProcess();
        }
        else
        {
            CancelAllProcess();
        }
    }

    public static void OnRecv(ZVMPacket_PVP_ROOM_CANCEL_INVITE_NOT message)
    {
        if (!IsOn)
        {
            return;
        }

        if (m_currentInviteUserUID != 0 && m_currentInviteUserUID != message.targetUserUid)
        {
            Log.Debug($"[PrivatePvp] TargetUser[{message.targetUserUid}] CancelType[{message.cancelType}]");
            return;
        }

        ZVCPrivatePVPMgr.CloseQuestions();
        ShowCancelNoticePopup(message.cancelType);
    }

    /// <summary>The notice with the room came before.</summary>
    public static void OnRecv(ZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK message)
    {
        if (!IsOn || message.cancelType == PrivatePvpCancelType.IRejectInvitation)
        {
            return;
        }

        if (!string.IsNullOrEmpty(message.serverIp))
        {
            ZVCPacketHandlersLobby.MoveToServer(message.serverIp, message.port, message.accessToken);
        }

        ChangeScene(NSI_GAUNTLET_PRIVATE_ROOM);
    }

    /// <summary>Somebody has come in, which may be the player.</summary>
    public static void OnRecv(ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT message)
    {
        if (!IsOn)
        {
            return;
        }

        ZVCPopupGauntletInvite.ClosePopupBox();
        ZVCUIGauntletPrivateRoomInvite.CheckInstanceAndClose();
        m_pvpGameLobbyState = message.lobbyState;
        // Otherwise the host's later leaving would be taken for the end of this invitation.
        CancelInviteProcess();
        ZVCUIGauntletPrivateRoom.LoadedInstance?.RefreshUI();
    }

    /// <summary>Only the end of the room for everybody is told like this.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_NOT message)
    {
        if (IsPlayer(message.targetUserUid))
        {
            ZVCPrivatePVPMgr.CloseQuestions();
            ShowCancelNoticePopup(message.cancelType);
        }
        else
        {
            Log.Debug($"[PrivatePvpRoom] TargetUser[{message.targetUserUid}] CancelType[{message.cancelType}]");
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT message)
    {
        if (m_pvpGameLobbyState is { } before)
        {
            m_pvpGameLobbyState = message.lobbyState;
            TellWhoLeft(before, message.lobbyState);
            Follow(message.lobbyState);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK message)
    {
        ZVCPrivatePVPMgr.CloseQuestions();
        CancelAllProcess();
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK message)
    {
        if (NowScene != NSI_GAUNTLET_PRIVATE_ROOM || m_pvpGameLobbyState is not { gameState: NGS_LOBBY_MATCHING })
        {
            return;
        }

        SearchResult = message.list;
        if (message.list.Count == 0)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_FRIEND_SEARCH_RESULT_EMPTY);
        }

        ZVCUIGauntletPrivateRoomInvite.OpenedInstance?.SetUI();
    }

    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT message)
    {
        if (IsOn)
        {
            ResetData();
        }
    }

    /// <summary>The draft takes over.</summary>
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT message)
    {
        if (m_pvpGameLobbyState is not null)
        {
            ResetData();
        }
    }

    /// <summary>For a scene that begins: the room may have gone on, or back, meanwhile.</summary>
    public static void FollowRoom()
    {
        if (m_pvpGameLobbyState is { } room)
        {
            Follow(room);
        }
    }

    static void TellWhoLeft(ZVMPvpGameLobbyState before, ZVMPvpGameLobbyState now)
    {
        var here = now.users.Concat(now.observers).Select(UidOf).ToList();
        foreach (var gone in before.users.Concat(before.observers).Where(one => UidOf(one) is > 0 and var uid && !here.Contains(uid)))
        {
            Prompts.ReportText(ZVCStringTable.GetString("SI_FRIENDLY_HAS_LEFT", gone.profileData.commonProfile.nickname));
        }
    }

    /// <summary>To the screen of the room's phase. A draft has messages of its own that lead there.</summary>
    static void Follow(ZVMPvpGameLobbyState lobby)
    {
        switch (lobby.gameState)
        {
            case NGS_LOBBY_MATCHING when NowScene == NSI_GAUNTLET_PRIVATE_ROOM:
                ZVCUIGauntletPrivateRoom.LoadedInstance?.RefreshUI();
                break;
            case NGS_LOBBY_MATCHING:
                ChangeScene(NSI_GAUNTLET_PRIVATE_ROOM);
                break;
            case NGS_LOBBY_GAME_SETTING when NowScene != NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT:
                CancelInviteProcess();
                if (!lobby.config.draftBanMode)
                {
                    ChangeScene(NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT);
                }

                break;
            case NGS_LOBBY_GAME_SETTING when !lobby.config.draftBanMode:
                ZVCUIGauntletPrivateRoomDeckSelect.LoadedInstance?.RefreshUI();
                break;
        }
    }

    static void ShowCancelNoticePopup(PrivatePvpCancelType type)
    {
        if (type != PrivatePvpCancelType.IRejectInvitation)
        {
            ZVCPopupOKCancel.OpenOKBox(
                ZVCUtilString.GET_STRING_WARNING,
                ZVCPrivatePVPMgr.CancelText(type),
                isInviteSender ? CancelInviteProcess : CancelAllProcess
            );
        }
    }
}
