namespace Veltrane.Client;

/// <summary>A match between two friends, from the invitation to the battle.</summary>
public static class ZVCPrivatePVPMgr
{
    static long m_targetUserUID;
    static bool isCancelNotPopupOpened;

    public static bool CancelNotPopupOpened => isCancelNotPopupOpened;

    public static long GetTargetUserUID() => m_targetUserUID;

    // TODO(ZVCPrivatePVPMgr): all is forgotten, and from the ready screen the way leads back to the arena's lobby
    [DropsPlayer]
    public static void CancelAllProcess() => (m_targetUserUID, isCancelNotPopupOpened) = (0, false);

    // TODO(ZVCPrivatePVPMgr): back to the ready screen
    public static void ProcessReLogin(ZVMPvpGameLobbyState lobby) { }

    // TODO(ZVCPrivatePVPMgr): checks the code, and waits for the answer
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_INVITE_ACK message) { }

    // TODO(ZVCPrivatePVPMgr): asks the player, or refuses at once
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_INVITE_NOT message) { }

    // TODO(ZVCPrivatePVPMgr): closes the popups and ends the match
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_ACK message) { }

    // TODO(ZVCPrivatePVPMgr): tells why the other side has gone
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_CANCEL_NOT message) { }

    // TODO(ZVCPrivatePVPMgr): may lead to another game server
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_ACK message) { }

    // TODO(ZVCPrivatePVPMgr): both go to the ready screen
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_ACCEPT_NOT message) { }

    // TODO(ZVCPrivatePVPMgr): the player is ready
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_READY_ACK message) { }

    // TODO(ZVCPrivatePVPMgr): refreshes the ready screen
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT message) { }

    // TODO(ZVCPrivatePVPMgr): closes the popups and ends the match
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_EXIT_ACK message) { }

    // TODO(ZVCPrivatePVPMgr): shows who was found
    public static void OnRecv(ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK message) { }

    // TODO(ZVCPrivatePVPMgr): forgets the invitation
    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT message) { }

    // TODO(ZVCPrivatePVPMgr): forgets the invitation: the draft takes over
    public static void OnRecv(ZVMPacket_LEAGUE_PVP_ACCEPT_NOT message) { }
}
