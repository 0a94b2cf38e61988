/*
 * DirectJoin is 0, so a field left unset means direct joining.
 */
namespace ClientPacket.Guild;

public enum GuildJoinType
{
    DirectJoin,
    NeedApproval,
    Closed,
}
