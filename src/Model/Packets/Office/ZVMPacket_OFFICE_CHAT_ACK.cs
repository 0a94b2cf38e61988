/*
 * Answers a sent chat message with a result code, the message uid and a list of messages.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_CHAT_ACK)]
public sealed partial class ZVMPacket_OFFICE_CHAT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long messageUid;
    public List<ZVMOfficeChatMessageData> messages = [];
}
