/*
 * Answers an achievement leaderboard request with the rows, the user's own rank and the isAll flag
 * that the request also has.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK)]
public sealed partial class ZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMLeaderBoardAchieveData leaderBoardAchieveData = new();
    public int userRank;
    public bool isAll;
}
