/*
 * Gives a season its tiers by handing its RankGroup to ZVMPVPManager, whose tier tables must be
 * loaded first.
 */
namespace Veltrane.Model;

/// <summary>A season of ranked battles, or of those against absent players.</summary>
public sealed class ZVMPvpRankSeasonTemplet : PvpSeason, IZVMTempletEx
{
    public int SeasonID => Key;

    public int RankGroup => RankGroupId;

    /// <summary>UTC.</summary>
    public DateTime StartDate => StartDateUTC;

    /// <summary>UTC.</summary>
    public DateTime EndDate => EndDateUTC;

    public override PvpTier? GetTierByScore(int score) => ZVMPVPManager.GetByScore(RankGroup, score);

    /// <summary>
    /// Tiers above the group's highest are lowered to it: with tiers 1 to 5, tier 7 gives 5. Tier 0
    /// gives 1 through GetByTier.
    /// </summary>
    public override PvpTier? GetTier(int tier) =>
        ZVMPVPManager.dicPvpRankTemplet.GetValueOrDefault(RankGroup) is { Count: > 0 } tiers
            ? ZVMPVPManager.GetByTier(RankGroup, Math.Min(tier, tiers.Keys.Max()))
            : null;

    /// <summary>
    /// Never raises a score: with a LeagueDemotePoint of 2000, 2600 becomes 2000. A score without a
    /// tier is kept.
    /// </summary>
    public override int GetResetScore(int score) => Math.Min(ZVMPVPManager.GetByScore(RankGroup, score)?.LeagueDemotePoint ?? score, score);

    public static ZVMPvpRankSeasonTemplet? LoadFromLUA(ZVMLua lua) => Read<ZVMPvpRankSeasonTemplet>(lua);

    public void Join() => JoinBattleCondition("PvpSeasonTemplet");

    public void PostJoin() => JoinIntervalTemplet("PvpSeasonTemplet");
}
