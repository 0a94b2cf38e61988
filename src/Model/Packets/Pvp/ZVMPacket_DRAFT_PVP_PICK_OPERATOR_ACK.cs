/*
 * Acknowledges an operator pick with a result code only, without the operator.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_PICK_OPERATOR_ACK)]
public sealed partial class ZVMPacket_DRAFT_PVP_PICK_OPERATOR_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
