/*
 * Asks for league rankings, narrowed by rank type and by leaderboard range.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_RANK_LIST_REQ)]
public sealed partial class ZVMPacket_LEAGUE_PVP_RANK_LIST_REQ : ISerializable
{
    public RANK_TYPE rankType;
    public LeaderBoardRangeType range;
}
