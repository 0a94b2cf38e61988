/*
 * Asks to use a coupon by its code, which is null until set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_COUPON_USE_REQ)]
public sealed partial class ZVMPacket_TESSAL_COUPON_USE_REQ : ISerializable
{
    public string? couponCode;
}
