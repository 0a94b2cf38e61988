/*
 * Searches for guilds by keyword, which is null until set.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_SEARCH_REQ)]
public sealed partial class ZVMPacket_GUILD_SEARCH_REQ : ISerializable
{
    public string? keyword;
}
