/*
 * Sends a private message to userUid, as text, an emotion or both.
 */
namespace ClientPacket.Chat;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_CHAT_REQ)]
public sealed partial class ZVMPacket_PRIVATE_CHAT_REQ : ISerializable
{
    public long userUid;
    public int emotionId;
    public string? message;
}
