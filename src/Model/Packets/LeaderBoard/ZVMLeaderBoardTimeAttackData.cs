/*
 * Wraps the time attack rows that the time attack list reply carries.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMLeaderBoardTimeAttackData : ISerializable
{
    public List<ZVMTimeAttackData> timeAttackData = [];
}
