/*
 * Answers a leader change with an error code, the deck and its leader slot.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_SET_LEADER_ACK)]
public sealed partial class ZVMPacket_DECK_UNIT_SET_LEADER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;
    public sbyte leaderSlotIndex;
}
