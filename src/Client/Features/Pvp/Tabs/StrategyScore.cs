using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>What the screens of strategy matches know of the season.</summary>
static class StrategyScore
{
    public static PvpSeason? Season => ZVMPVPManager.FindSeason(NGT_ASYNC_PVP, ZVCSynchronizedTime.GetServerUTCTime());

    /// <summary>What a victory over somebody of that score is worth to the player; null where that is unknown.</summary>
    public static int? WorthOf(int targetScore) =>
        ZVCScenManager.CurrentUserData()?.m_AsyncData is { } state && Season?.GetTierByScore(state.Score) is { } tier
            ? PvpScores.CalcAddScore(tier.LeagueType, state.Score, targetScore)
            : null;

    /// <summary>What a victory over a house opponent pays: no more than is left of the day's sparring stamina.</summary>
    public static long PayOf(NpcPvpTarget npc) => Math.Min(npc.score, Holdings.Count(ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE));

    public static string RankText(int rank) => rank == 0 ? "" : ZVCStringTable.GetString("SI_DP_RANK_ONE_PARAM", rank);
}
