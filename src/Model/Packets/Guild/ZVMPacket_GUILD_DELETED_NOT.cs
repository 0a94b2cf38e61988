/*
 * Notifies that the guild with this id has been deleted.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DELETED_NOT)]
public sealed partial class ZVMPacket_GUILD_DELETED_NOT : ISerializable
{
    public long guildUid;
}
