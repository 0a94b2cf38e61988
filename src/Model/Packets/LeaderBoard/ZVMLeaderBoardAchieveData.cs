/*
 * Wraps the achievement rows that the achievement list reply carries.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMLeaderBoardAchieveData : ISerializable
{
    public List<ZVMAchieveData> achieveData = [];
}
