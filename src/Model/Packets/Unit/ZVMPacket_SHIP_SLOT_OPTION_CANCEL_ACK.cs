/*
 * Answers the cancelling of a slot option change with only a result code.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_OPTION_CANCEL_ACK)]
public sealed partial class ZVMPacket_SHIP_SLOT_OPTION_CANCEL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
