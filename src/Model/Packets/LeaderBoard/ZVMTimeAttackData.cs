/*
 * Describes one time attack leaderboard row, with the same fields as a shadow palace row.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMTimeAttackData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public int bestTime;
    public ZVMGuildSimpleData guildData = new();
}
