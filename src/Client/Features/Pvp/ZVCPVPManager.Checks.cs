/*
 * Decides whether the player may enter a mode or claim its rewards, answering with NEC_OK or the
 * first reason against it, and words the league's opening times for the screens. Checks on the
 * player's own record come first here; the season's own timing is then left to ZVMPVPManager.
 * CanRewardWeek clears the league without looking at weeks, which is why IsWeekRewardDue must rule
 * the league out itself.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

public static partial class ZVCPVPManager
{
    static ZVMPvpCommonConst.LeaguePvpConst League => ZVMPvpCommonConst.Instance.LeaguePvp;

    /// <summary>
    /// Without a signed-in user the comparison is with null, so the mode counts as locked.
    /// </summary>
    public static bool IsPvpRankUnlocked() => ZVCScenManager.CurrentUserData()?.m_RankOpen == true;

    public static bool IsPvpLeagueUnlocked() => ZVCScenManager.CurrentUserData()?.m_LeagueOpen == true;

    public static ZVM_ERROR_CODE CanPlayPVPRankGame(ZVMUserData userData, int seasonID, int weekID, DateTime now) =>
        userData.m_RankOpen ? ZVMPVPManager.CanPlayIn(GetPvpRankSeasonTemplet(seasonID), now) : NEC_FAIL_PVP_INSUFFICIENT_OPEN_SCORE;

    public static ZVM_ERROR_CODE CanPlayPVPAsyncGame(ZVMUserData userData, int seasonID, int weekID, DateTime currentDate) =>
        ZVMPVPManager.CanPlayIn(GetPvpAsyncSeasonTemplet(seasonID), currentDate);

    /// <summary>
    /// The order settles which reason the player sees: with the league unlocked but both units and
    /// ships too few, the unit shortage is reported. Opening hours are tested against
    /// ServiceTime.Recent, the season against the UTC time passed in.
    /// </summary>
    public static ZVM_ERROR_CODE CanPlayPVPLeagueGame(ZVMUserData userData, int seasonID, DateTime currentUTC)
    {
        var draft = ZVMPvpCommonConst.Instance.DraftBan;
        return !userData.m_LeagueOpen ? NEC_FAIL_PVP_INSUFFICIENT_OPEN_SCORE
            : userData.m_ArmyData.GetUnitTypeCount() < draft.MinUnitCount ? NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_UNIT_COUNT
            : userData.m_ArmyData.GetShipTypeCount() < draft.MinShipCount ? NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_SHIP_COUNT
            : !League.IsValidTime(ServiceTime.Recent) ? NEC_FAIL_DRAFT_PVP_INVALID_TIME
            : ZVMPVPManager.CheckSeason(ZVMLeaguePvpRankSeasonTemplet.Find(seasonID), currentUTC);
    }

    /// <summary>The season and the week are the running ones. The league has no weeks to wait for.</summary>
    public static ZVM_ERROR_CODE CanRewardWeek(ZVM_GAME_TYPE gameType, PvpState pvpData, int seasonID, int weekID, DateTime todayUTC) =>
        pvpData.SeasonID == 0 ? NEC_FAIL_PVP_SEASON_ID_0
        : pvpData.SeasonID != seasonID ? NEC_FAIL_INVALID_PVP_SEASON_DATA
        : gameType == ZVM_GAME_TYPE.NGT_PVP_LEAGUE ? NEC_OK
        : ZVMPVPManager.CanRewardWeek(pvpData, seasonID, weekID, todayUTC);

    /// <summary>Whether there is a week's reward to ask for. The league pays by the season only.</summary>
    public static bool IsWeekRewardDue(ZVM_GAME_TYPE gameType, PvpState state, int seasonID, DateTime now) =>
        gameType != ZVM_GAME_TYPE.NGT_PVP_LEAGUE
        && CanRewardWeek(gameType, state, seasonID, GetWeekID(gameType, now, seasonID), now) == NEC_OK;

    /// <summary>
    /// A record that already carries the season asked for has nothing left to claim for it. A
    /// record with season 0 skips that test and is judged by ZVMPVPManager.
    /// </summary>
    public static ZVM_ERROR_CODE CanRewardSeason(PvpState pvpData, int seasonID, DateTime todayUTC) =>
        pvpData.SeasonID != 0 && pvpData.SeasonID == seasonID
            ? NEC_FAIL_ALREADY_REWARD_SEASON_DATA
            : ZVMPVPManager.CanRewardSeason(pvpData, seasonID, todayUTC);

    /// <summary>
    /// All seven days open give the single "every day" text; with fewer, the day names are joined,
    /// as in "A / B / C".
    /// </summary>
    public static string GetLeagueOpenDaysString() =>
        League.OpenDaysOfWeek.Count == Enum.GetValues<DayOfWeek>().Length
            ? ZVCStringTable.GetString("SI_DRAFT_EVERY_DAY")
            : string.Join(" / ", League.OpenDaysOfWeek.Select(ZVCUtilString.GetDayString));

    /// <summary>
    /// The colon is escaped to stand as a literal in the format: 9:00 to 11:30 reads "09:00 ~
    /// 11:30".
    /// </summary>
    public static string GetLeagueOpenTimeString() => $@"{League.OpenTimeStart:hh\:mm} ~ {League.OpenTimeEnd:hh\:mm}";

    public static long GetLastUpdateChargePointTicks() => ZVCScenManager.CurrentUserData()?.LastPvpPointChargeTimeUTC.Ticks ?? 0;

    /// <summary>The setting that holds when the league's best of the week were last asked for.</summary>
    public static string GetLeagueTop3Key() => $"{ZVCScenManager.CurrentUserData()?.m_UserUID}_LEAGUE_TOP3_UPDATE_TICK";
}
