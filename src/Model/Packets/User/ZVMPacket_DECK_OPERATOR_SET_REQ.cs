/*
 * Puts an operator in a deck; the reply also names the deck it left.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_OPERATOR_SET_REQ)]
public sealed partial class ZVMPacket_DECK_OPERATOR_SET_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public long operatorUid;
}
