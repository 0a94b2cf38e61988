/*
 * Pushes a guild's new notice, without the text it replaces.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_NOTICE_NOT)]
public sealed partial class ZVMPacket_GUILD_UPDATE_NOTICE_NOT : ISerializable
{
    public long guildUid;
    public string? notice;
}
