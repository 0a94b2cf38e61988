/*
 * Notifies of a guild's new level, with experience for the level and in total kept apart.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_LEVEL_UP_NOT)]
public sealed partial class ZVMPacket_GUILD_LEVEL_UP_NOT : ISerializable
{
    public long guildUid;
    public int guildLevel;
    public long guildLevelExp;
    public long guildTotalExp;
    public DateTime levelUpTime;
}
