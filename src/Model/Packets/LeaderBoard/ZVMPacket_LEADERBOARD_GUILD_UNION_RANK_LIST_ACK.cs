/*
 * Returns one season's guild ranking together with the requester's own rank entry; it has no
 * result code.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_ACK)]
public sealed partial class ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_ACK : ISerializable
{
    public int seasonId;
    public ZVMLeaderBoardGuildData leaderBoard = new();
    public ZVMRankData myRankData = new();
}
