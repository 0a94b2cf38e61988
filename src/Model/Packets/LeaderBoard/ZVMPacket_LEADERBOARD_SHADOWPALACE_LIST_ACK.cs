/*
 * Answers with shadow palace leaderboard rows and the user's own rank, repeating the request's
 * actId and isAll so the two can be matched.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_ACK)]
public sealed partial class ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMLeaderBoardShadowPalaceData leaderBoardShadowPalaceData = new();
    public int userRank;
    public int actId;
    public bool isAll;
}
