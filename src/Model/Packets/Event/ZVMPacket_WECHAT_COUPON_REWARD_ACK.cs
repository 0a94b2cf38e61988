/*
 * Answers a WeChat coupon claim with the coupon's state and a reward that stays null unless set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_WECHAT_COUPON_REWARD_ACK)]
public sealed partial class ZVMPacket_WECHAT_COUPON_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public WechatCouponData data = new();
}
