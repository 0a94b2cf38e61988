/*
 * Answers a deck unlock with the type, its unlocked size and a cost that may be null.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNLOCK_ACK)]
public sealed partial class ZVMPacket_DECK_UNLOCK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_DECK_TYPE deckType;
    public byte unlockedDeckSize;
    public ZVMItemMiscData? costItemData;
}
