/*
 * Answers a profile frame change with an error code and the frame id.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_USER_PROFILE_CHANGE_FRAME_ACK)]
public sealed partial class ZVMPacket_USER_PROFILE_CHANGE_FRAME_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int selfiFrameId;
}
