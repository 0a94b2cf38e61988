/*
 * Acknowledges a leader pick with a result code only, without the index.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_PICK_LEADER_ACK)]
public sealed partial class ZVMPacket_DRAFT_PVP_PICK_LEADER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
