/*
 * Pushes a whole ZVMGuildData; the guild's id is inside it.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DATA_UPDATED_NOT)]
public sealed partial class ZVMPacket_GUILD_DATA_UPDATED_NOT : ISerializable
{
    public ZVMGuildData guildData = new();
}
