/*
 * Sends greeting, join type and badge together, so unchanged ones need their current values.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_DATA_REQ)]
public sealed partial class ZVMPacket_GUILD_UPDATE_DATA_REQ : ISerializable
{
    public long guildUid;
    public string? greeting;
    public GuildJoinType guildJoinType;
    public long badgeId;
}
