/*
 * Answers a guild search with short GuildListData entries, empty by default.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_SEARCH_ACK)]
public sealed partial class ZVMPacket_GUILD_SEARCH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<GuildListData> list = [];
}
