/*
 * Answers a coupon use with the error code alone; no reward travels in this packet.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_COUPON_USE_ACK)]
public sealed partial class ZVMPacket_TESSAL_COUPON_USE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
