/*
 * Notifies of mastership passing between two named users, with the same ids as the migration
 * answer.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_NOT)]
public sealed partial class ZVMPacket_GUILD_MASTER_SPECIFIED_MIGRATION_NOT : ISerializable
{
    public long guildUid;
    public long oldMasterUserUid;
    public long newMasterUserUid;
}
