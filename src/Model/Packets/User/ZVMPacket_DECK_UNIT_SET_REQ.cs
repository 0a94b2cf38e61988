/*
 * Asks to put one unit, named by UID, into a deck slot.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_SET_REQ)]
public sealed partial class ZVMPacket_DECK_UNIT_SET_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public byte slotIndex;
    public long unitUID;
}
