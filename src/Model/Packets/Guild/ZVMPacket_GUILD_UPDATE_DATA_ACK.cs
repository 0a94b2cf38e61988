/*
 * Answers an edit of guild settings, carrying the greeting both before and after so a change can
 * be seen.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_UPDATE_DATA_ACK)]
public sealed partial class ZVMPacket_GUILD_UPDATE_DATA_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public string? greetingBefore;
    public string? greeting;
    public GuildJoinType guildJoinType;
    public long badgeId;
}
