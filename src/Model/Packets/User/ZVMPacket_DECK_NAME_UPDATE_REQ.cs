/*
 * Renames the deck at deckIndex; the name is nullable, so a reader must allow for null.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_NAME_UPDATE_REQ)]
public sealed partial class ZVMPacket_DECK_NAME_UPDATE_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public string? name;
}
