/*
 * Asks to make one slot of a deck its leader slot.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_SET_LEADER_REQ)]
public sealed partial class ZVMPacket_DECK_UNIT_SET_LEADER_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public sbyte leaderSlotIndex;
}
