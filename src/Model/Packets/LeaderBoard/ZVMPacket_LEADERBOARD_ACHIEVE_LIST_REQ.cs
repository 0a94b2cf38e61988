/*
 * Asks for the achievement leaderboard, with isAll choosing the extent of the list.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ)]
public sealed partial class ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ : ISerializable
{
    public bool isAll;
}
