/*
 * Answers a WeChat coupon check with the coupon's state and a pirrekInfoCode kept apart from
 * errorCode.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_WECHAT_COUPON_CHECK_ACK)]
public sealed partial class ZVMPacket_WECHAT_COUPON_CHECK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int pirrekInfoCode;
    public WechatCouponData data = new();
}
