/*
 * Answers the marking of a chosen tile with mileage and a nullable reward; the tile index is not
 * repeated here.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BINGO_INDEX_MARK_ACK)]
public sealed partial class ZVMPacket_EVENT_BINGO_INDEX_MARK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int eventId;
    public int mileage;
    public ZVMRewardData? rewardData;
}
