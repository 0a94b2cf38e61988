/*
 * Answers with the messages of one private chat, the one with userUid.
 */
namespace ClientPacket.Chat;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_CHAT_LIST_ACK)]
public sealed partial class ZVMPacket_PRIVATE_CHAT_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long userUid;
    public List<ZVMChatMessageData> messages = [];
}
