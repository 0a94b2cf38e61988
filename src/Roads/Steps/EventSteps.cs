/*
 * Clears what the player has seen of the events, and records bingo boards and kill counts by
 * event. Both records go through OfRun, which gives up comparing an event once its run has ended.
 */
namespace Veltrane.Roads;

public static class EventSteps
{
    [Step("makes the running events new to the player, whose next way home then leads through their window")]
    public static void ForgetEvents(this Road road)
    {
        road.Settle();
        // An empty list stands for no event seen.
        ZVCUIEvent.RememberSeen([]);
    }

    /// <summary>
    /// An event that ends at 10:00 is outdated from 10:00 on. Before that, or without a date limit,
    /// its record counts, and is null if the player has none. An event ID may occur only once, or
    /// ToDictionary throws.
    /// </summary>
    [Record]
    static Dictionary<int, object?> BingoBoards() =>
        ZVMEventManager
            .GetBingoEvents()
            .ToDictionary(static tab => tab.m_EventID, static tab => OfRun(tab, ZVMEventManager.GetBingoData(tab.m_EventID)?.m_bingoInfo));

    /// <summary>
    /// The keys are the events' IDs, not the templates' keys, so two counts may not share an event.
    /// </summary>
    [Record]
    static Dictionary<int, object?> KillCounts() =>
        ZVMTempletContainer<ZVMKillCountTemplet>.Values.ToDictionary(
            static count => count.EventId,
            static count => OfRun(ZVMEventTabTemplet.Find(count.EventId), ZVCKillCountManager.GetKillCountData(count.EventId))
        );

    /// <summary>Events begin anew at their next run, which the client hears of when it signs in.</summary>
    static object? OfRun(ZVMEventTabTemplet? tab, object? record) =>
        tab is { HasDateLimit: true } && tab.EventDateEndUtc <= ServerClock.UtcNow ? RecordCheck.Outdated : record;
}
