/*
 * Pairs a chat partner's profile with the last message exchanged.
 */
namespace ClientPacket.Chat;

public sealed partial class PrivateChatListData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public ZVMChatMessageData lastMessage = new();
}
