/*
 * Asks to pick an operator for the draft by its uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ)]
public sealed partial class ZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ : ISerializable
{
    public long operatorUid;
}
