/*
 * Lists WeChat coupon states, numbered 0 to 3 by order; inserting one midway renumbers those after
 * it.
 */
namespace ClientPacket.Event;

public enum WechatCouponState
{
    Initialized,
    Registered,
    Completed,
    OutOfDate,
}
