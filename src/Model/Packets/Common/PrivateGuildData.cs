/*
 * Holds a member's own guild state: donation count, daily reset and join-disable time.
 */
namespace ClientPacket.Common;

public sealed partial class PrivateGuildData : ISerializable
{
    public long guildUid;
    public int donationCount;
    public DateTime lastDailyResetDate;
    public DateTime guildJoinDisableTime;
}
