/*
 * Delivers a list of log entries for one guild, without error code.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_LOG_LIST_NOT)]
public sealed partial class ZVMPacket_GUILD_LOG_LIST_NOT : ISerializable
{
    public long guildUid;
    public List<ZVMGuildLogMessageData> logs = [];
}
