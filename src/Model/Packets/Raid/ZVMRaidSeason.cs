/*
 * Holds a player's progress in a raid season; ZVMPacket_RAID_SEASON_NOT delivers it.
 */
namespace ClientPacket.Raid;

public sealed partial class ZVMRaidSeason : ISerializable
{
    public int seasonId;
    public int monthlyPoint;
    public int tryAssistCount;
    public int recvRewardRaidPoint;
    public DateTime latestUpdateTime;
}
