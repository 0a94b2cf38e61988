/*
 * Brings about what rankings depend on: the turn of an arena season, by moving the clock, and the
 * league's weekly best, by sending the request for them.
 */
namespace Veltrane.Roads;

public static class RankingSteps
{
    /// <summary>
    /// Lands three days after the current season's end: with 10 days to go, the clock moves by 13.
    /// </summary>
    [Step("moves the clock into the first week of the arena's next season")]
    public static void NextArenaSeason(this Road road) =>
        road.MoveClock(
            ZVMPVPManager.FindSeason(ZVM_GAME_TYPE.NGT_PVP_RANK, ServerClock.UtcNow)!.EndDateUTC.AddDays(3) - ServerClock.UtcNow
        );

    [Step("asks for the league's best three, as home does once a week")]
    public static void AskForChampions(this Road road)
    {
        ZVCPacketSender.Send_ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ();
        road.Frame();
    }
}
