/*
 * Answers a change of guild master, naming both users so their grades can be swapped locally.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_MASTER_MIGRATION_ACK)]
public sealed partial class ZVMPacket_GUILD_MASTER_MIGRATION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public long oldMasterUserUid;
    public long newMasterUserUid;
}
