/*
 * Lists who may send a user private PvP invitations; Friend is the default, 0.
 */
namespace ClientPacket.Common;

public enum PrivatePvpInvitation
{
    Friend,
    GuildMember,
    Forbidden,
    Everyone,
}
