/*
 * Returns the requested user's full profile, non-null by default, with an error code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_USER_PROFILE_INFO_ACK)]
public sealed partial class ZVMPacket_USER_PROFILE_INFO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUserProfileData userProfileData = new();
}
