/*
 * Asks to swap two slots of one deck; a single deck index serves both.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_SWAP_REQ)]
public sealed partial class ZVMPacket_DECK_UNIT_SWAP_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public byte slotIndexFrom;
    public byte slotIndexTo;
}
