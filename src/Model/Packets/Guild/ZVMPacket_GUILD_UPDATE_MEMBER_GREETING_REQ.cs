/*
 * Changes the sender's greeting as a member, not the guild's greeting.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ)]
public sealed partial class ZVMPacket_GUILD_UPDATE_MEMBER_GREETING_REQ : ISerializable
{
    public long guildUid;
    public string? greeting;
}
