/*
 * Describes one achievement leaderboard row: player profile, points and guild summary.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMAchieveData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public long achievePoint;
    public ZVMGuildSimpleData guildData = new();
}
