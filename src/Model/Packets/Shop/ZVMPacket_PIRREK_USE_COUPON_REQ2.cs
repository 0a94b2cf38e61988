namespace ClientPacket.Shop;

/// <summary>The form of the coupon request that is in use.</summary>
[PacketId(ClientPacketId.kZVMPacket_PIRREK_USE_COUPON_REQ2)]
public sealed partial class ZVMPacket_PIRREK_USE_COUPON_REQ2 : ISerializable
{
    public string? couponCode;
    public int pirrekServerId;
}
