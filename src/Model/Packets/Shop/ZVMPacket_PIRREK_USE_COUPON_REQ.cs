/*
 * Redeems a coupon by its code alone; ZVMPacket_PIRREK_USE_COUPON_REQ2 adds a server id.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_PIRREK_USE_COUPON_REQ)]
public sealed partial class ZVMPacket_PIRREK_USE_COUPON_REQ : ISerializable
{
    public string? couponCode;
}
