/*
 * Asks for a user's profile by uid, for the given deck type.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_USER_PROFILE_INFO_REQ)]
public sealed partial class ZVMPacket_USER_PROFILE_INFO_REQ : ISerializable
{
    public long userUID;
    public ZVM_DECK_TYPE deckType;
}
