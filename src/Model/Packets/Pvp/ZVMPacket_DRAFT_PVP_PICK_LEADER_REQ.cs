/*
 * Asks to make the unit at this index the draft team's leader.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_PICK_LEADER_REQ)]
public sealed partial class ZVMPacket_DRAFT_PVP_PICK_LEADER_REQ : ISerializable
{
    public int leaderIndex;
}
