using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

// What the player asks for.
public static partial class ZVCPrivatePVPMgr
{
    public static void SendInvite(FriendListData friend)
    {
        ForgetMatch();
        (isInviteSender, m_myPrivatePVPState) = (true, PrivatePVPState.PPS_InviteSent);
        (m_targetFriendListData, m_targetUserUID) = (friend, friend.commonProfile.userUid);
        Send(new ZVMPacket_PRIVATE_PVP_INVITE_REQ { friendCode = friend.commonProfile.friendCode, config = PrivateGameConfig });
    }

    /// <summary>A refusal is nothing to wait for, and one that the player has not given himself leaves no trace.</summary>
    public static void SendInviteAccept(bool accept, long targetUserUID) =>
        Send(
            new ZVMPacket_PRIVATE_PVP_ACCEPT_REQ { targetUserUid = targetUserUID, accept = accept },
            accept || targetUserUID == m_targetUserUID ? NOWBT_NORMAL : NOWBT_INVALID,
            bSendFailBox: accept
        );

    public static void SendInviteCancel() => Send(new ZVMPacket_PRIVATE_PVP_CANCEL_REQ { targetUserUid = m_targetUserUID });

    public static void SendDeckSelectComplete(ZVMDeckIndex deckIndex) =>
        Send(new ZVMPacket_PRIVATE_PVP_READY_REQ { deckIndex = deckIndex }, NOWBT_INVALID);

    /// <summary>Tells the other side which squad has been chosen.</summary>
    public static void Send_ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ(ZVMDeckIndex deckIndex)
    {
        GetMyPvpGameLobbyUserState()?.deckIndex = deckIndex;
        Send(new ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ { deckIndex = deckIndex });
    }

    /// <summary>Leaves the match.</summary>
    public static void SendReadyCancel() => Send(new ZVMPacket_PRIVATE_PVP_EXIT_REQ());

    /// <param name="keyword">A part of a name, or a friend code; empty for whoever is here.</param>
    public static void Send_ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ(string keyword) =>
        Send(new ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ { searchKeyword = keyword });

    static void Send(ISerializable request, ZVC_OPEN_WAIT_BOX_TYPE waitBox = NOWBT_NORMAL, bool bSendFailBox = true) =>
        ZVCScenManager.GetScenManager()?.GetConnectGame().Send(request, waitBox, bSendFailBox);
}
