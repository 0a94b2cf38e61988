namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>Frees the arena's screens, since home and battles need the memory.</summary>
    public static void ClearGauntletCacheData()
    {
        ZVC_SCEN_GAUNTLET_INTRO.ClearCacheData();
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ClearCacheData();
        ZVC_SCEN_GAUNTLET_MATCH.ClearCacheData();
        ZVCUIManager.CloseInstance(ZVCUIGauntletResult.LoadedInstance);
    }

    public static int FindPVPSeasonIDForRank(DateTime nowUTC) => FindSeason(ZVMPVPManager.dicPvpRankSeasonTemplet.Values, nowUTC);

    public static int FindPVPSeasonIDForAsync(DateTime nowUTC) => FindSeason(ZVMPVPManager.dicAsyncPvpSeasonTemplet.Values, nowUTC);

    public static int FindPVPSeasonIDForLeague(DateTime nowUTC) => FindSeason(ZVMLeaguePvpRankSeasonTemplet.Values, nowUTC);

    public static int GetScoreBySeason(int currentSeasonID, int lastestPlaySeasonID, int score, ZVM_GAME_TYPE gameType) =>
        currentSeasonID == lastestPlaySeasonID ? score : ZVCPVPManager.GetResetScore(currentSeasonID, score, gameType);

    /// <summary>The score as it counts now: the record still holds the old one when a season has ended since the last battle.</summary>
    public static int GetFinalPVPScore(PvpState? cZVMPVPData, ZVM_GAME_TYPE gameType) =>
        cZVMPVPData is not { } state ? 0
        : state.SeasonID == RunningSeasonID(gameType) ? state.Score
        : ZVCPVPManager.GetResetScore(state.SeasonID, state.Score, gameType);

    /// <summary>What a win against that opponent is worth.</summary>
    public static int CalcAddScore(LEAGUE_TYPE leagueType, int myScore, int targetScore) =>
        PvpScores.CalcAddScore(leagueType, myScore, targetScore);

    public static bool IsPVPDemotionAlert(PvpTier? byScore, PvpTier? byTier, int pvpScore) =>
        PvpScores.IsDemotionAlert(byScore, byTier, pvpScore);

    public static bool IsPVPDemotionAlert(ZVM_GAME_TYPE gameType, PvpState? cZVMPVPData)
    {
        if (cZVMPVPData is not { } state)
        {
            return false;
        }

        var (score, seasonID) = (GetFinalPVPScore(state, gameType), RunningSeasonID(gameType));
        if (gameType == ZVM_GAME_TYPE.NGT_PVP_LEAGUE)
        {
            var ladder = ZVMLeaguePvpRankSeasonTemplet.Find(seasonID)?.RankGroup;
            return IsPVPDemotionAlert(ladder?.GetByScore(state.Score), ladder?.GetByTier(state.LeagueTierID), score);
        }

        var byScore = ZVCPVPManager.GetPvpRankTempletByScore(seasonID, score);
        return IsPVPDemotionAlert(byScore, ZVCPVPManager.GetPvpRankTempletByTier(seasonID, state.LeagueTierID), score);
    }

    static int RunningSeasonID(ZVM_GAME_TYPE gameType) => ZVCPVPManager.FindPvPSeasonID(gameType, ZVCSynchronizedTime.GetServerUTCTime());

    static int FindSeason(IEnumerable<PvpSeason> seasons, DateTime nowUTC) =>
        seasons.FirstOrDefault(season => season.CheckSeasonForRank(nowUTC))?.Key ?? 0;
}
