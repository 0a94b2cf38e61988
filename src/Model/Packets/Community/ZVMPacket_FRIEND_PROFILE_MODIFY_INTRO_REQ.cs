/*
 * Asks to replace the profile intro; the text may be null.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ)]
public sealed partial class ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ : ISerializable
{
    public string? intro;
}
