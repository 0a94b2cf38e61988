/*
 * Asks to replace the guild's notice with the given text.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_NOTICE_REQ)]
public sealed partial class ZVMPacket_GUILD_UPDATE_NOTICE_REQ : ISerializable
{
    public long guildUid;
    public string? notice;
}
