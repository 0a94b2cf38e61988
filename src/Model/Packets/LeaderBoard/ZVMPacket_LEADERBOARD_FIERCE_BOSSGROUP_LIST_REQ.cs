/*
 * Asks for a fierce leaderboard narrowed to one boss group, with isAll choosing the extent.
 */
namespace ClientPacket.LeaderBoard;

[PacketId(ClientPacketId.kZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ)]
public sealed partial class ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ : ISerializable
{
    public int fierceBossGroupId;
    public bool isAll;
}
