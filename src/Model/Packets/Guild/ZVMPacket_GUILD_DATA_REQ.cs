/*
 * Asks for the full ZVMGuildData of the guild named here.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DATA_REQ)]
public sealed partial class ZVMPacket_GUILD_DATA_REQ : ISerializable
{
    public long guildUid;
}
