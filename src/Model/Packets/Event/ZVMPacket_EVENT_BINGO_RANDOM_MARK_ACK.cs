/*
 * Answers a random bingo mark; unlike the answer to an index mark it also carries a cost item,
 * null unless set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BINGO_RANDOM_MARK_ACK)]
public sealed partial class ZVMPacket_EVENT_BINGO_RANDOM_MARK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int eventId;
    public ZVMItemMiscData? costItemData;
    public int mileage;
    public ZVMRewardData? rewardData;
}
