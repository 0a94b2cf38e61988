/*
 * Describes one guild log entry; guildLogType tells which kind of event typeParam and message
 * belong to.
 */
namespace ClientPacket.Guild;

public sealed partial class ZVMGuildLogMessageData : ISerializable
{
    public long messageUid;
    public GuildLogType guildLogType;
    public ZVMCommonProfile commonProfile = new();
    public int emotionId;
    public string? message;
    public DateTime createdAt;
    public long typeParam;
    public bool blocked;
}
