/*
 * Asks to change the profile frame to the given frame id.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ)]
public sealed partial class ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ : ISerializable
{
    public int selfiFrameId;
}
