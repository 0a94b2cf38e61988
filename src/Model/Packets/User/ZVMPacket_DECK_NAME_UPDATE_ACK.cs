/*
 * Answers a deck rename with the deck and its name, which may be null.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_NAME_UPDATE_ACK)]
public sealed partial class ZVMPacket_DECK_NAME_UPDATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckIndex deckIndex;
    public string? name;
}
