using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

static class GauntletClock
{
    /// <summary>The time until the week ends, or in the last week until the season does.</summary>
    public static string TimeLeft(PvpSeason season) =>
        ZVMPVPManager.IsRewardWeek(season, ZVCPVPManager.WeekCalcStartDateUtc)
            ? GetString("SI_DP_GAUNTLET_THIS_WEEK_LEAGUE_ONE_PARAM", ZVCUtilString.GetRemainTimeStringForGauntletWeekly())
            : SeasonLeft(season);

    /// <summary>The time until the season ends, for a ladder without weeks.</summary>
    public static string SeasonLeft(PvpSeason season) =>
        season.CheckMySeason(ZVCSynchronizedTime.GetServerUTCTime())
            ? GetString("SI_DP_GAUNTLET_THIS_SEASON_LEAGUE_REMAIN_TIME_ONE_PARAM", ZVCUtilString.GetRemainTimeStringEx(season.EndDateUTC))
            : ZVCUtilString.GET_STRING_GAUNTLET_THIS_SEASON_LEAGUE_BEING_EVALUATED;
}
