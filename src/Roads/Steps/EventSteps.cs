namespace Veltrane.Roads;

public static class EventSteps
{
    [Step("makes the running events new to the player, whose next way home then leads through their window")]
    public static void ForgetEvents(this Road road)
    {
        road.Settle();
        ZVCUIEvent.RememberSeen([]);
    }

    [Record]
    static List<BingoInfo?> BingoBoards() =>
        ZVMEventManager.GetBingoEvents().ConvertAll(static tab => ZVMEventManager.GetBingoData(tab.m_EventID)?.m_bingoInfo);

    [Record]
    static List<ZVMKillCountData?> KillCounts() =>
        [.. ZVMTempletContainer<ZVMKillCountTemplet>.Values.Select(static count => ZVCKillCountManager.GetKillCountData(count.EventId))];
}
