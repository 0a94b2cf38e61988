/*
 * Pairs a coupon templet with its WeChat coupon state, Initialized unless set.
 */
namespace ClientPacket.Event;

public sealed partial class WechatCouponData : ISerializable
{
    public int templetId;
    public WechatCouponState state;
}
