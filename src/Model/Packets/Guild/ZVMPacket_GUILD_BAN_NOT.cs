/*
 * Notifies of a ban from the guild, with the reason's number.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BAN_NOT)]
public sealed partial class ZVMPacket_GUILD_BAN_NOT : ISerializable
{
    public long guildUid;
    public int banReason;
}
