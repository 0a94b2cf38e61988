/*
 * Asks to unlock a deck of the given type, without a count.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNLOCK_REQ)]
public sealed partial class ZVMPacket_DECK_UNLOCK_REQ : ISerializable
{
    public ZVM_DECK_TYPE deckType;
}
