/*
 * Adds a fixed cost of defeat and resolved stat rates to the shared tier columns.
 * ZVMLeaguePvpRankGroupTemplet loads the tiers and calls their Join and Validate. The static
 * finders go from the season to its ladder and from there to the tier.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>A tier of the league.</summary>
public sealed class ZVMLeaguePvpRankTemplet : PvpTier
{
    int loseScoreDeduction;

    public int GroupId { get; private init; }

    public int LoseScoreDeduction => loseScoreDeduction;

    public ZVMGameStatRateTemplet? GameStatRateTemplet { get; private set; }

    string Place => $"[LeaguePvpRank/group:{GroupId} tier:{LeagueTier}]";

    /// <summary>
    /// Ignores both scores, unlike the base method; PvpState.Count keeps the player's score from
    /// falling below 0.
    /// </summary>
    public override int GetLoseScore(int myScore, int targetScore) => loseScoreDeduction;

    public static ZVMLeaguePvpRankTemplet? LoadFromLUA(ZVMLua lua, int groupId)
    {
        var tier = new ZVMLeaguePvpRankTemplet { GroupId = groupId };
        // The single & reads the deduction even when a shared column is missing; either failure
        // gives null.
        return tier.ReadTier(lua) & lua.GetData("m_LoseScoreDeduction", ref tier.loseScoreDeduction) ? tier : null;
    }

    /// <summary>
    /// False when the season is unknown or has no ladder. A tier number out of range does not fail,
    /// as GetByTier clamps it.
    /// </summary>
    public static bool FindByTier(int seasonId, int tier, [NotNullWhen(true)] out ZVMLeaguePvpRankTemplet? templet) =>
        (templet = ZVMLeaguePvpRankSeasonTemplet.Find(seasonId)?.RankGroup?.GetByTier(tier)) is not null;

    public static bool FindByScore(int seasonId, int score, [NotNullWhen(true)] out ZVMLeaguePvpRankTemplet? templet) =>
        (templet = ZVMLeaguePvpRankSeasonTemplet.Find(seasonId)?.RankGroup?.GetByScore(score)) is not null;

    public void Join()
    {
        GameStatRateTemplet = ZVMGameStatRateTemplet.Find(m_GameStatRateID);
        ZVMTempletError.Require(GameStatRateTemplet is not null, $"{Place} invalid StatRateId:{m_GameStatRateID}");
    }

    /// <summary>
    /// Other types would change what a win is worth: CalcAddScore gives them a flat 25 or nothing,
    /// whatever the opponent's score.
    /// </summary>
    public void Validate() =>
        ZVMTempletError.Require(
            LeagueType == LEAGUE_TYPE.LEAGUE_TYPE_NORMAL,
            $"{Place} 리그전은 LEAGUE_TYPE_NORMAL 타입만 사용. league:{LeagueDemote} leagueType:{LeagueType}"
        );

    public override string ToString() => $"[{LeagueTier}]{LeagueTierIcon}";
}
