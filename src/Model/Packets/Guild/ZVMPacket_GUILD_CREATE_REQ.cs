/*
 * Asks to create a guild; badgeId packs four three-digit parts, as in ZVMGuildData.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CREATE_REQ)]
public sealed partial class ZVMPacket_GUILD_CREATE_REQ : ISerializable
{
    public string? guildName;
    public GuildJoinType guildJoinType;
    public long badgeId;
    public string? greeting;
}
