namespace Veltrane.Client;

/// <summary>What an arena record is worth today. One of an earlier season counts as the new season's reset leaves it.</summary>
readonly record struct ArenaStanding(ZVM_GAME_TYPE GameType, PvpTier? Tier, int Score, bool IsCurrent)
{
    public static ArenaStanding Of(ZVM_GAME_TYPE gameType, int seasonID, int leagueTierID, int score)
    {
        var season = ZVCPVPManager.FindPvPSeasonID(gameType, ZVCSynchronizedTime.GetServerUTCTime());
        if (season == seasonID)
        {
            return new(gameType, ZVCPVPManager.TierOfId(gameType, season, leagueTierID), score, IsCurrent: true);
        }

        var reset = ZVCPVPManager.GetResetScore(seasonID, score, gameType);
        return new(gameType, ZVCPVPManager.TierOfScore(gameType, season, reset), reset, IsCurrent: false);
    }

    public static ArenaStanding Of(ZVM_GAME_TYPE gameType, PvpState state) => Of(gameType, state.SeasonID, state.LeagueTierID, state.Score);

    /// <summary>The better of the two; ranked if they are equal.</summary>
    public static ArenaStanding BestOf(PvpState ranked, PvpState strategy) =>
        ranked.Score < strategy.Score ? Of(ZVM_GAME_TYPE.NGT_ASYNC_PVP, strategy) : Of(ZVM_GAME_TYPE.NGT_PVP_RANK, ranked);
}
