/*
 * Describes one shadow palace leaderboard row, ranked by time rather than points.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMShadowPalaceData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public int bestTime;
    public ZVMGuildSimpleData guildData = new();
}
