/*
 * Asks for the time attack leaderboard of one stage, with isAll choosing the extent.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ)]
public sealed partial class ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ : ISerializable
{
    public int stageId;
    public bool isAll;
}
