/*
 * Answers with fierce leaderboard rows, the user's own rank, the fierce id they belong to and the
 * isAll flag.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_FIERCE_LIST_ACK)]
public sealed partial class ZVMPacket_LEADERBOARD_FIERCE_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMLeaderBoardFierceData leaderBoardfierceData = new();
    public int userRank;
    public int fierceId;
    public bool isAll;
}
