/*
 * Wraps the guild rows that the guild union rank reply carries.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMLeaderBoardGuildData : ISerializable
{
    public List<ZVMGuildRankData> rankDatas = [];
}
