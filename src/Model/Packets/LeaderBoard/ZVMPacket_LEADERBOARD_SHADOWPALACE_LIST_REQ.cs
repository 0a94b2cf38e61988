/*
 * Asks for the shadow palace leaderboard of one act, with isAll choosing the extent.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ)]
public sealed partial class ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ : ISerializable
{
    public int actId;
    public bool isAll;
}
