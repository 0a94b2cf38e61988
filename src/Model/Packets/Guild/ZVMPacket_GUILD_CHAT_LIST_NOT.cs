/*
 * Delivers several chat messages of one guild without an error code.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_LIST_NOT)]
public sealed partial class ZVMPacket_GUILD_CHAT_LIST_NOT : ISerializable
{
    public long guildUid;
    public List<ZVMChatMessageData> messages = [];
}
