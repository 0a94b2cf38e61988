/*
 * Answers an intro change with an error code and the intro, possibly null.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_ACK)]
public sealed partial class ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public string? intro;
}
