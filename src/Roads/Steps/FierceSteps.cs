/*
 * Moves the clock to fixed points of the bosses' seasons and opens their announcement. The dates
 * come from the templates, and the client's season manager tells which season is running.
 */
namespace Veltrane.Roads;

public static class FierceSteps
{
    /// <summary>
    /// Looked up anew at each use, and only there once the scene manager exists.
    /// </summary>
    static ZVCFierceBattleSupportDataMgr Season => ZVCScenManager.GetScenManager()!.GetZVCFierceBattleSupportDataMgr();

    /// <summary>When the day's reward can be taken again. How the player stands is asked for by the lobby.</summary>
    [Record]
    static object? BossDay() => Season.m_dailyRewardInfo.nextResetDate;

    [Step("moves the clock to the first day of the next season of bosses, so that a road finds the same on all dates")]
    public static void NextHunt(this Road road)
    {
        // Read before the clock moves, since "next" is counted from the season that is running
        // now.
        var season = ZVMFierceTemplet.GetNextFierceTemplet(Season.GetFierceBattleID())!;
        // MoveClock takes a difference, not a date. For a start on day 10 at 0:00 and a clock at
        // day 7, 20:00, the target is day 10, 8:00, and the clock moves by 60 hours.
        road.MoveClock(season.FierceGameStart.AddHours(8) - ZVCSynchronizedTime.ServiceTime);
        road.Until(() => Season.GetFierceBattleID() == season.Key, "the next season of bosses");
    }

    [Step("moves the clock to the day on which the bosses have left and ranks are rewarded")]
    public static void EndHunt(this Road road) =>
        road.MoveClock(Season.FierceTemplet!.FierceRewardPeriodStart.AddHours(8) - ZVCSynchronizedTime.ServiceTime);

    [Step("home's announcement of the season's bosses, which the sample players have seen")]
    public static void AnnounceHunt(this Road road) => road.Until(static () => Open(), "the announcement");

    /// <summary>
    /// The wait calls this again and again, so an attempt that does not open the window is followed
    /// by another.
    /// </summary>
    static bool Open()
    {
        ZVCUIPopupFierceBattleNotice.Instance?.Open();
        return ZVCUIPopupFierceBattleNotice.IsInstanceOpen;
    }
}
