/*
 * Ties a league season to its ladder and dates. Join looks up the ladder, so the ladders have to
 * be registered by then; PostJoin resolves the intervals. Before Join, both tier lookups return
 * null.
 */
namespace Veltrane.Model;

public sealed class ZVMLeaguePvpRankSeasonTemplet : PvpSeason, IZVMTempletEx
{
    public static IEnumerable<ZVMLeaguePvpRankSeasonTemplet> Values => ZVMTempletContainer<ZVMLeaguePvpRankSeasonTemplet>.Values;

    public int SeasonId => Key;

    public ZVMLeaguePvpRankGroupTemplet? RankGroup { get; private set; }

    public static ZVMLeaguePvpRankSeasonTemplet? Find(int seasonId) => ZVMTempletContainer<ZVMLeaguePvpRankSeasonTemplet>.Find(seasonId);

    /// <summary>
    /// Goes by the season's own interval, not by the end of the ranking. Seasons without a joined
    /// interval are passed over, so the result is null before PostJoin.
    /// </summary>
    public static ZVMLeaguePvpRankSeasonTemplet? Find(DateTime serviceTime) =>
        Values.FirstOrDefault(season => season.Interval?.IsValidTime(serviceTime) == true);

    public override PvpTier? GetTierByScore(int score) => RankGroup?.GetByScore(score);

    public override PvpTier? GetTier(int tier) => RankGroup?.GetByTier(tier);

    /// <summary>
    /// Caps the score and never raises it: with a reset score of 1000, 1500 becomes 1000 and 800
    /// stays.
    /// </summary>
    public override int GetResetScore(int score) => Math.Min(ZVMPvpCommonConst.Instance.LEAGUE_PVP_RESET_SCORE, score);

    public static ZVMLeaguePvpRankSeasonTemplet? LoadFromLUA(ZVMLua lua) => Read<ZVMLeaguePvpRankSeasonTemplet>(lua);

    public void Join()
    {
        RankGroup = ZVMLeaguePvpRankGroupTemplet.Find(RankGroupId);
        ZVMTempletError.Require(RankGroup is not null, $"[LeaguePvpSeason:{Name}] invalid groupId:{RankGroupId}");
        JoinBattleCondition("LeaguePvpSeason");
    }

    public void PostJoin() => JoinIntervalTemplet("LeaguePvpSeasonTemplet");
}
