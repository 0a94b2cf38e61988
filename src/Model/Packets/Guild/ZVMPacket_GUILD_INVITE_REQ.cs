/*
 * Invites the user named by userUid into the guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_INVITE_REQ)]
public sealed partial class ZVMPacket_GUILD_INVITE_REQ : ISerializable
{
    public long guildUid;
    public long userUid;
}
