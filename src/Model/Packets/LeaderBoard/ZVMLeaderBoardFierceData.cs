/*
 * Wraps the fierce rows that the fierce list reply carries.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMLeaderBoardFierceData : ISerializable
{
    public List<ZVMFierceData> fierceData = [];
}
