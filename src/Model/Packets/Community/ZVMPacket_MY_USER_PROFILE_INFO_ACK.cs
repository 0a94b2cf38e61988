/*
 * Returns the requester's own full profile in the type used for other users' profiles.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MY_USER_PROFILE_INFO_ACK)]
public sealed partial class ZVMPacket_MY_USER_PROFILE_INFO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUserProfileData userProfileData = new();
}
