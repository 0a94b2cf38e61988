/*
 * Lists why a private match ended early; None is zero, the default.
 */
namespace ClientPacket.Pvp;

public enum PrivatePvpCancelType
{
    None,
    HostCancelInvitation,
    OtherPlayerCancelGame,
    OtherPlayerLogout,
    MyInvitationRejected,
    IRejectInvitation,
    InvitationTimeout,
    HostWasGone,
}
