namespace Veltrane.LocalServer;

/// <summary>A player's boards.</summary>
sealed class BingoBoards : EventRecords<BingoInfo>
{
    protected override IEnumerable<Leftover> TakeRest(Player player, int eventId, BingoInfo record)
    {
        if (ZVMEventBingoTemplet.Find(eventId) is not { } templet || ZVMEventTabTemplet.Find(eventId) is not { } tab)
        {
            return [];
        }

        var board = new EventBingo(templet, record);
        var waiting = board.WaitingRewards.ToList();
        waiting.ForEach(reward => board.RecvReward(reward.ZeroBaseTileIndex));
        return [new(tab.m_EventTabDesc, [.. waiting.SelectMany(static reward => reward.rewards)])];
    }
}
