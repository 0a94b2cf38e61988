/*
 * Asks to post an emotion in the office of the given user.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_CHAT_REQ)]
public sealed partial class ZVMPacket_OFFICE_CHAT_REQ : ISerializable
{
    public long userUid;
    public int emotionId;
}
