/*
 * Asks for the reward of the WeChat coupon that templetId names.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_WECHAT_COUPON_REWARD_REQ)]
public sealed partial class ZVMPacket_WECHAT_COUPON_REWARD_REQ : ISerializable
{
    public int templetId;
}
