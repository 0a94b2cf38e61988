/*
 * Answers with the private chats in two lists, friends and guild members, each empty until filled.
 */
namespace ClientPacket.Chat;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_CHAT_ALL_LIST_ACK)]
public sealed partial class ZVMPacket_PRIVATE_CHAT_ALL_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<PrivateChatListData> friends = [];
    public List<PrivateChatListData> guildMembers = [];
}
