/*
 * Tracks one ad item's remaining daily limit, with separate timestamps for the reward and the day.
 */
namespace ClientPacket.Event;

public sealed partial class ZVMADItemRewardInfo : ISerializable
{
    public int adItemId;
    public int remainDailyLimit;
    public DateTime latestRewardTime;
    public DateTime latestDailyTime;
}
