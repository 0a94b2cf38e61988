/*
 * Notifies of an invitation, naming the inviting guild by id alone.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_INVITE_NOT)]
public sealed partial class ZVMPacket_GUILD_INVITE_NOT : ISerializable
{
    public long guildUid;
}
