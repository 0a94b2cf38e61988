/*
 * Asks for the dungeon state of the guild named here.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_INFO_REQ)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_INFO_REQ : ISerializable
{
    public long guildUid;
}
