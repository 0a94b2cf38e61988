namespace Veltrane.Client;

/// <summary>The room that the player is in, and invitations into rooms.</summary>
public static class ZVCPrivatePVPRoomMgr
{
    /// <summary>The rules of the next room, as the lobby's tab edits them.</summary>
    public static ZVMPrivateGameConfig PrivateGameConfig { get; private set; } = ZVCPrivatePVPMgr.NewConfig();

    [DropsPlayer]
    internal static void DropPlayer() => PrivateGameConfig = ZVCPrivatePVPMgr.NewConfig();

    // TODO(ZVCPrivatePVPRoomMgr): asks for a room with these rules
    public static void Send_ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ() { }

    // TODO(ZVCPrivatePVPRoomMgr): all is forgotten, and from the room, the draft and the battle the way leads back to the arena's lobby
    [DropsPlayer]
    public static void CancelAllProcess() { }

    // TODO(ZVCPrivatePVPRoomMgr): asks to leave
    public static void Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ() { }

    // TODO(ZVCPrivatePVPRoomMgr): back into the room
    public static void ProcessReLogin(ZVMPvpGameLobbyState lobby) { }

    // TODO(ZVCPrivatePVPRoomMgr): keeps the room and enters it
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK message) { }

    // TODO(ZVCPrivatePVPRoomMgr): waits for the answer
    public static void OnRecv(ZVMPacket_PVP_ROOM_INVITE_ACK message) { }

    // TODO(ZVCPrivatePVPRoomMgr): asks the player, or refuses at once
    public static void OnRecv(ZVMPacket_PVP_ROOM_INVITE_NOT message) { }

    // TODO(ZVCPrivatePVPRoomMgr): the invitation is taken back
    public static void OnRecv(ZVMPacket_PVP_ROOM_CANCEL_INVITE_ACK message) { }

    // TODO(ZVCPrivatePVPRoomMgr): tells why it has ended
    public static void OnRecv(ZVMPacket_PVP_ROOM_CANCEL_INVITE_NOT message) { }

    // TODO(ZVCPrivatePVPRoomMgr): may lead to another game server, and enters the room
    public static void OnRecv(ZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK message) { }

    // TODO(ZVCPrivatePVPRoomMgr): somebody has come in
    public static void OnRecv(ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT message) { }

    // TODO(ZVCPrivatePVPRoomMgr): a player has left
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_NOT message) { }

    // TODO(ZVCPrivatePVPRoomMgr): keeps the room and shows it
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT message) { }

    // TODO(ZVCPrivatePVPRoomMgr): the player has left
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK message) { }

    // TODO(ZVCPrivatePVPRoomMgr): shows who was found
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK message) { }

    // TODO(ZVCPrivatePVPRoomMgr): forgets the room
    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT message) { }

    // TODO(ZVCPrivatePVPRoomMgr): forgets the room: the draft takes over
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT message) { }
}
