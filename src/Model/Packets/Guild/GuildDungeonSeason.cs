/*
 * Carries a season's score and join count beside the last rewarded marks.
 */
namespace ClientPacket.Guild;

public sealed partial class GuildDungeonSeason : ISerializable
{
    public int seasonId;
    public long score;
    public int joinCount;
    public int lastRewardScore;
    public int lastRewardJoin;
}
