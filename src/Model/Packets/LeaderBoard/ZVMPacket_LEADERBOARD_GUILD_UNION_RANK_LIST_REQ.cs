/*
 * Asks for the guild union ranking of one season, which the reply names again.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_REQ)]
public sealed partial class ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_REQ : ISerializable
{
    public int seasonId;
}
