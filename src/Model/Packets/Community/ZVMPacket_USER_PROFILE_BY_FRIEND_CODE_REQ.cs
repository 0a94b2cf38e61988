/*
 * Asks for a user's profile by friend code instead of uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ)]
public sealed partial class ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ : ISerializable
{
    public long friendCode;
}
