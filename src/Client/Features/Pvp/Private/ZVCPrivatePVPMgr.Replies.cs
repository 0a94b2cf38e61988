/*
 * Carries an invitation between friends from the server's first word to the ready screen or its
 * end. INVITE_NOT asks the guest, ACCEPT_NOT stores the lobby state and changes the scene, and
 * LOBBY_STATE_NOT and READY_ACK then redraw the ready screen. Refusals, cancellations and exits
 * lead to CancelAllProcess, at once or when the player has confirmed a notice. The handlers share
 * static fields for the one current target, so a further invitation is declined while one is
 * pending.
 */
using System.Globalization;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// What the server says.
public static partial class ZVCPrivatePVPMgr
{
    /// <summary>Seconds in which a friend should answer.</summary>
    internal const float WaitTimeSenderInviteReq = 10;

    /// <summary>
    /// Whether the player is somewhere where a question does not disturb. Elsewhere invitations are declined at once, also on the way to
    /// another scene, which would close the question unread.
    /// </summary>
    internal static bool IsAtLeisure =>
        ZVCScenManager.IsSceneRunning()
        && !ZVCUIShop.IsInstanceOpen
        && !ZVCPopupEventRace.IsInstanceOpen
        && !ZVCUICutScenPlayer.IsInstanceOpen
        && ZVCScenManager.GetScenManager()?.GetNowScenID()
            is NSI_HOME
                or NSI_COLLECTION
                or NSI_FRIEND
                or NSI_GAUNTLET_INTRO
                or NSI_GAUNTLET_LOBBY
                or NSI_GUILD_LOBBY;

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_INVITE_ACK message)
    {
        // A success that arrives when the player is no longer the sender, or has no friend stored,
        // opens no box.
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(message.errorCode))
        {
            CancelAllProcess();
        }
        else if (isInviteSender && m_targetFriendListData is { } friend)
        {
            ZVCPopupGauntletInvite.OpenOKTimerBox(friend, PrivateGameConfig, WaitTimeSenderInviteReq, SendInviteCancel);
        }
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_INVITE_NOT message)
    {
        var sender = message.senderProfile.commonProfile.userUid;
        // Answers with the sender's id from the message and leaves the stored fields alone, so
        // that an invitation already under way goes on undisturbed.
        if (isInviteSender || m_targetProfile is not null || !IsAtLeisure)
        {
            SendInviteAccept(accept: false, sender);
            return;
        }

        (m_myPrivatePVPState, m_targetProfile, m_targetUserUID) = (PrivatePVPState.PPS_InviteReceived, message.senderProfile, sender);
        WakeHome();
        // Both callbacks read m_targetUserUID when they run, so it has to be set before the box
        // opens. A refusal is sent before CancelAllProcess runs; an acceptance keeps the target
        // until ACCEPT_NOT clears it.
        ZVCPopupGauntletInvite.OpenOKCancelTimerBox(
            message.senderProfile,
            message.config,
            message.timeoutDurationSec,
            static () => SendInviteAccept(accept: true, m_targetUserUID),
            static () =>
            {
                SendInviteAccept(accept: false, m_targetUserUID);
                CancelAllProcess();
            }
        );
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_ACK message) => End();

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK message) => End();

    /// <summary>The other side has gone, or does not come.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_NOT message)
    {
        // An id of 0 means that no single target is stored, as after ACCEPT_NOT, and then any
        // notice counts. With target 7, a notice about 9 is logged and dropped, while one about 7
        // goes on.
        if (m_targetUserUID != 0 && m_targetUserUID != message.targetUserUid)
        {
            Log.Debug($"[PrivatePvp] TargetUser[{message.targetUserUid}] CancelType[{message.cancelType}]");
            return;
        }

        // Has to come before the notice, which uses the same ZVCPopupOKCancel and would be closed
        // along with the questions.
        CloseQuestions();
        ShowCancelNoticePopup(message.cancelType);
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_ACK message)
    {
        // Moves only when an address came along; the answer to the player's own refusal leads
        // nowhere.
        if (message.cancelType != PrivatePvpCancelType.IRejectInvitation && !string.IsNullOrEmpty(message.serverIp))
        {
            ZVCPacketHandlersLobby.MoveToServer(message.serverIp, message.port, message.accessToken);
        }
    }

    /// <summary>The invitation has been accepted: both sides get ready.</summary>
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_NOT message)
    {
        ZVCPopupGauntletInvite.ClosePopupBox();
        (m_targetProfile, m_targetUserUID, m_pvpGameLobbyState) = (null, 0, message.lobbyState);
        // The lobby state is stored before the scene changes, so it is there for the new scene.
        ChangeScene();
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_READY_ACK message)
    {
        // Marks the player ready without waiting for the next lobby state. With no entry of his
        // own the assignment is skipped, but state and screen are still renewed.
        GetMyPvpGameLobbyUserState()?.isReady = true;
        m_myPrivatePVPState = PrivatePVPState.PPS_MatchReadyDeckComplete;
        ZVCUIGauntletPrivateReady.LoadedInstance?.RefreshUI();
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT message)
    {
        // Replaces the whole state, including an isReady set by READY_ACK.
        m_pvpGameLobbyState = message.lobbyState;
        ZVCUIGauntletPrivateReady.LoadedInstance?.RefreshUI();
    }

    public static void OnRecv(ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK message)
    {
        // Stored before SetUI, which reads it to fill the list. An empty result replaces the
        // earlier one as well, and SetUI still runs to end the waiting.
        SearchResult = message.list;
        if (message.list.Count == 0)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_FRIEND_SEARCH_RESULT_EMPTY);
        }

        ZVCUIGauntletLobby.LoadedInstance?.m_ZVCUIGauntletLobbyCustom.SetUI();
    }

    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT message)
    {
        if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_FRIENDLY_MODE))
        {
            ForgetMatch();
        }
    }

    /// <summary>The draft takes over; the question would lie above it.</summary>
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT message)
    {
        ZVCPopupGauntletInvite.ClosePopupBox();
        ForgetMatch();
        // From here on CANCEL_NOT is no longer filtered by target.
        m_targetUserUID = 0;
    }

    /// <summary>Wakes the home screen, which may have gone to sleep.</summary>
    internal static void WakeHome()
    {
        if (ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == NSI_HOME)
        {
            scenes.Get_SCEN_HOME()?.OnTouchScreen();
        }
    }

    /// <summary>
    /// The enum's number is part of the text key: a type with value 3 reads the key ending in
    /// NOT_3. Renumbering the enum would therefore change the texts.
    /// </summary>
    internal static string CancelText(PrivatePvpCancelType type) =>
        ZVCStringTable.GetString($"SI_DP_PRIVATE_PVP_CANCEL_NOT_{((int)type).ToString(CultureInfo.InvariantCulture)}");

    /// <summary>After a lost connection: the server has not waited.</summary>
    internal static void TellMatchIsOff() => ZVCPopupMessageManager.AddPopupMessage(CancelText(PrivatePvpCancelType.None));

    internal static void CloseQuestions()
    {
        ZVCPopupGauntletInvite.ClosePopupBox();
        ZVCPopupOKCancel.ClosePopupBox();
    }

    static void End()
    {
        CloseQuestions();
        CancelAllProcess();
    }

    static void ShowCancelNoticePopup(PrivatePvpCancelType type)
    {
        // The player's own refusal needs no notice, and its callback has already called
        // CancelAllProcess. Otherwise the flag goes up before the box, so that a failed ACCEPT_ACK
        // can tell that the news is known. The cleanup waits for the box, and until then a stored
        // target profile still makes new invitations be declined.
        if (type != PrivatePvpCancelType.IRejectInvitation)
        {
            isCancelNotPopupOpened = true;
            ZVCPopupOKCancel.OpenOKBox(ZVCUtilString.GET_STRING_WARNING, CancelText(type), CancelAllProcess);
        }
    }
}
