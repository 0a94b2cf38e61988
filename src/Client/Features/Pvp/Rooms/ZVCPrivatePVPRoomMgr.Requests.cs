using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

// What the player asks for.
public static partial class ZVCPrivatePVPRoomMgr
{
    public static void Send_ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ()
    {
        ResetData();
        Send(new ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ { config = PrivateGameConfig });
    }

    public static void Send_ZVMPacket_PVP_ROOM_INVITE_REQ(FriendListData friend)
    {
        (isInviteSender, m_targetProfile, m_targetFriendListData) = (true, null, friend);
        m_currentInviteUserUID = friend.commonProfile.userUid;
        Send(new ZVMPacket_PVP_ROOM_INVITE_REQ { friendCode = friend.commonProfile.friendCode });
    }

    /// <summary>A refusal is nothing to wait for, and one that the player has not given himself leaves no trace.</summary>
    public static void Send_ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ(bool accept, long targetUserUID) =>
        Send(
            new ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ { targetUserUid = targetUserUID, accept = accept },
            accept || targetUserUID == m_currentInviteUserUID ? NOWBT_NORMAL : NOWBT_INVALID,
            bSendFailBox: accept
        );

    public static void Send_ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ() =>
        Send(new ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ { targetUserUid = m_currentInviteUserUID });

    /// <param name="keyword">A part of a name, or a friend code; empty for whoever is here.</param>
    public static void Send_ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ(string keyword) =>
        Send(new ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ { searchKeyword = keyword });

    /// <summary>The host leads the two players on to the choice of their squads.</summary>
    public static void Send_ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ() => Send(new ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ());

    public static void Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ() => Send(new ZVMPacket_PRIVATE_PVP_EXIT_REQ());

    /// <summary>Tells the others which squad has been chosen.</summary>
    public static void Send_ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ(ZVMDeckIndex deckIndex)
    {
        GetMyPvpGameLobbyUserState()?.deckIndex = deckIndex;
        Send(new ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ { deckIndex = deckIndex });
    }

    public static void Send_ZVMPacket_PRIVATE_PVP_READY_REQ(ZVMDeckIndex deckIndex) =>
        Send(new ZVMPacket_PRIVATE_PVP_READY_REQ { deckIndex = deckIndex }, NOWBT_INVALID);

    static void Send(ISerializable request, ZVC_OPEN_WAIT_BOX_TYPE waitBox = NOWBT_NORMAL, bool bSendFailBox = true) =>
        ZVCScenManager.GetScenManager()?.GetConnectGame().Send(request, waitBox, bSendFailBox);
}
