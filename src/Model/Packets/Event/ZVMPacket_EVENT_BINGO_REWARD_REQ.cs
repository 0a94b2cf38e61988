/*
 * Asks for one of an event's bingo rewards, picked by rewardIndex.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BINGO_REWARD_REQ)]
public sealed partial class ZVMPacket_EVENT_BINGO_REWARD_REQ : ISerializable
{
    public int eventId;
    public int rewardIndex;
}
