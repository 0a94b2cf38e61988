/*
 * Pushes a single office chat message, without a result code.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_CHAT_NOT)]
public sealed partial class ZVMPacket_OFFICE_CHAT_NOT : ISerializable
{
    public ZVMOfficeChatMessageData message = new();
}
