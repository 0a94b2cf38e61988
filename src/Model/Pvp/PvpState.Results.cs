namespace Veltrane.Model;

public sealed partial class PvpState
{
    /// <summary>The standing as it counts at that time: of an earlier season, a part of the score.</summary>
    public PvpState In(PvpSeason season, int weekID)
    {
        var state = this.DeepCopy();
        if (SeasonID != season.Key)
        {
            var score = season.GetResetScore(Score);
            (state.SeasonID, state.WeekID, state.Score) = (season.Key, weekID, score);
            (state.WinCount, state.LoseCount, state.WinStreak, state.MaxWinStreak, state.Rank) = (0, 0, 0, 0, 0);
            state.LeagueTierID = season.GetTierByScore(score)?.LeagueTier ?? 0;
        }

        return state;
    }

    /// <summary>Counts a match of the running season.</summary>
    /// <returns>The change of the score.</returns>
    public int Count(PVP_RESULT result, PvpSeason season, int targetScore)
    {
        var (before, tier, reached) = (Score, season.GetTier(LeagueTierID), season.GetTierByScore(Score));
        var isTierAtStake = result == PVP_RESULT.LOSE && tier is { LeagueDemote: true } && PvpScores.IsDemotionAlert(reached, tier, Score);
        switch (result)
        {
            case PVP_RESULT.WIN:
                (WinCount, WinStreak) = (WinCount + 1, WinStreak + 1);
                // Opponents are offered with what they are worth to that score, whatever tier is still held.
                Score += PvpScores.CalcAddScore(reached?.LeagueType ?? default, Score, targetScore);
                break;
            case PVP_RESULT.LOSE:
                (LoseCount, WinStreak) = (LoseCount + 1, 0);
                Score = Math.Max(0, Score - (tier?.GetLoseScore(Score, targetScore) ?? 0));
                break;
        }

        Reach(season, mayFall: isTierAtStake);
        return Score - before;
    }

    /// <summary>Gives the score the tier that it has come to.</summary>
    public void Reach(PvpSeason season, bool mayFall)
    {
        var tier = season.GetTierByScore(Score)?.LeagueTier ?? 0;
        LeagueTierID = mayFall ? tier : Math.Max(LeagueTierID, tier);
        MaxLeagueTierID = Math.Max(MaxLeagueTierID, LeagueTierID);
        MaxScore = Math.Max(MaxScore, Score);
        MaxWinStreak = Math.Max(MaxWinStreak, WinStreak);
    }
}
