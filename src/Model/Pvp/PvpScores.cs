/*
 * Prices wins by league type and, in normal tiers, by the gap between the scores. A defeat swaps
 * the two scores to find what the win is worth to the opponent, then caps that at a configured
 * penalty. PvpState.Count applies the results.
 */
namespace Veltrane.Model;

/// <summary>What victories and defeats are worth.</summary>
public static class PvpScores
{
    const int EvenWinScore = 25;
    const int MostWinScoreChange = 20;
    const int ScoreGapPerPoint = 12;

    /// <summary>
    /// In normal tiers, 1000 against 1120 gives 120 / 12 = 10, so 35 points; against 880 it is 15.
    /// The division drops fractions, so a gap under 12 changes nothing, and the clamp keeps a win
    /// between 5 and 45.
    /// </summary>
    public static int CalcAddScore(LEAGUE_TYPE leagueType, int myScore, int targetScore) =>
        leagueType switch
        {
            LEAGUE_TYPE.LEAGUE_TYPE_START or LEAGUE_TYPE.LEAGUE_TYPE_NEWBIE => EvenWinScore,
            LEAGUE_TYPE.LEAGUE_TYPE_NORMAL => EvenWinScore
                + Math.Clamp((targetScore - myScore) / ScoreGapPerPoint, -MostWinScoreChange, MostWinScoreChange),
            _ => 0,
        };

    /// <summary>No more than the victory is worth to the opponent, and nothing to beginners.</summary>
    public static int CalcLoseScore(LEAGUE_TYPE leagueType, int myScore, int targetScore) =>
        leagueType == LEAGUE_TYPE.LEAGUE_TYPE_START
            ? 0
            : Math.Min(
                ZVMPvpCommonConst.Instance.RANK_PVP_LOSE_PENALTY_SCORE,
                CalcAddScore(LEAGUE_TYPE.LEAGUE_TYPE_NORMAL, targetScore, myScore)
            );

    /// <summary>The next defeat costs the tier.</summary>
    public static bool IsDemotionAlert(PvpTier? byScore, PvpTier? byTier, int score) =>
        byScore is not null
        && byTier is not null
        && byScore.LeagueTier < byTier.LeagueTier
        && byTier.LeaguePointReq - score >= ZVMPvpCommonConst.Instance.DEMOTION_SCORE;
}
