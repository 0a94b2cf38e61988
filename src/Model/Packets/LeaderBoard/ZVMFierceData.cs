/*
 * Describes one fierce leaderboard row: player profile, points and guild summary.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMFierceData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public long fiercePoint;
    public ZVMGuildSimpleData guildData = new();
}
