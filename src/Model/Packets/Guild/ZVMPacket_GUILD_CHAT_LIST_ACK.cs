/*
 * Answers with a guild's chat messages; an empty list is the default, so check errorCode.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_LIST_ACK)]
public sealed partial class ZVMPacket_GUILD_CHAT_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public List<ZVMChatMessageData> messages = [];
}
