/*
 * Picks the guild list wanted: the player's requests or received invitations.
 */
namespace ClientPacket.Guild;

public enum GuildListType
{
    SendRequest,
    ReceiveInvite,
}
