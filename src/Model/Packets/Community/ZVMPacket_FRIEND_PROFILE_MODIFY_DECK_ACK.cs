/*
 * Answers a profile deck change with the resulting deck, which may be null.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_PROFILE_MODIFY_DECK_ACK)]
public sealed partial class ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMDummyDeckData? deckData;
}
