/*
 * Answers with time attack leaderboard rows and the user's own rank, repeating the request's
 * stageId and isAll so the two can be matched.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_TIMEATTACK_LIST_ACK)]
public sealed partial class ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMLeaderBoardTimeAttackData leaderBoardTimeAttackData = new();
    public int userRank;
    public int stageId;
    public bool isAll;
}
