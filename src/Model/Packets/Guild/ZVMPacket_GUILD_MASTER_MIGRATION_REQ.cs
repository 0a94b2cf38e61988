/*
 * Asks to move guild mastership; no successor is named in it.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_MASTER_MIGRATION_REQ)]
public sealed partial class ZVMPacket_GUILD_MASTER_MIGRATION_REQ : ISerializable
{
    public long guildUid;
}
