/*
 * Asks to check one WeChat coupon templet, together with a pirrekServerId.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_WECHAT_COUPON_CHECK_REQ)]
public sealed partial class ZVMPacket_WECHAT_COUPON_CHECK_REQ : ISerializable
{
    public int templetId;
    public int pirrekServerId;
}
