/*
 * Asks to set the profile deck from the deck at this index.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ)]
public sealed partial class ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
}
