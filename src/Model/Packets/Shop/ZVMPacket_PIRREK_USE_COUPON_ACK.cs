/*
 * Answers a coupon use with two codes, the game's errorCode and a separate pirrekInfoCode, plus
 * the reward if any.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_PIRREK_USE_COUPON_ACK)]
public sealed partial class ZVMPacket_PIRREK_USE_COUPON_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int pirrekInfoCode;
    public ZVMRewardData? rewardData;
}
