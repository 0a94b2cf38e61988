/*
 * Answers an automatic deck fill with the whole deck; deckIndex is declared ahead of errorCode
 * here, unlike the other deck replies.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_DECK_UNIT_AUTO_SET_ACK)]
public sealed partial class ZVMPacket_DECK_UNIT_AUTO_SET_ACK : ISerializable
{
    public ZVMDeckIndex deckIndex;
    public ZVM_ERROR_CODE errorCode;
    public ZVMDeckData? deckData;
}
