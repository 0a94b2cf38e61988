/*
 * Delivers a single private chat message as it comes in.
 */
namespace ClientPacket.Chat;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_CHAT_NOT)]
public sealed partial class ZVMPacket_PRIVATE_CHAT_NOT : ISerializable
{
    public ZVMChatMessageData message = new();
}
