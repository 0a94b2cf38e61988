namespace Veltrane.Client;

// What lines are worth. A reward that waits is claimed by a click; any other click tells what it is.
public sealed partial class ZVCUIEventSubUIBingo
{
    /// <summary>One for each line, in the order of the lines.</summary>
    public List<ZVCUISlot> m_listLineReward = [];

    /// <summary>The reward for the whole board.</summary>
    public ZVCUISlot? m_lastReward;

    static void Show(ZVCUISlot? slot, ZVMEventBingoRewardTemplet? reward)
    {
        slot?.SetActive(reward is { rewards.Count: > 0 });
        if (reward is { rewards: [var first, ..] })
        {
            slot?.ShowReward(first, isClaimed: false);
        }
    }

    ZVMEventBingoRewardTemplet? RewardOfLine(int line) =>
        ZVMEventManager.GetBingoRewardTemplet(m_bingoTemplet!.m_BingoCompletRewardGroupID, BingoCompleteType.LINE_SINGLE, line + 1);

    void SetRewards(ZVMEventBingoTemplet bingo)
    {
        foreach (var (line, slot) in m_listLineReward.Index())
        {
            Show(slot, RewardOfLine(line));
        }

        Show(m_lastReward, ZVMEventManager.GetBingoLastRewardTemplet(bingo.m_EventID));
    }

    void ShowLineRewards(EventBingo board, List<int> complete)
    {
        var waiting = board.WaitingRewards.ToHashSet();
        foreach (var (line, slot) in m_listLineReward.Index())
        {
            var reward = RewardOfLine(line);
            var isWaiting = reward is not null && waiting.Contains(reward);
            var isReceived = complete.Contains(line) && !isWaiting;
            slot.SetCompleteMark(isReceived);
            slot.SetEventGet(isWaiting);
            slot.SetRewardFx(isWaiting);
            // While a tile is being picked, nothing else answers.
            slot.SetOnClick(
                reward is not null && (isWaiting || m_specialMode)
                    ? (_, _) => OnTouchBingoReward(reward.ZeroBaseTileIndex)
                    : slot.OpenItemBox
            );
        }
    }

    void ShowLastReward(EventBingo board)
    {
        var isReceived =
            ZVMEventManager.GetBingoLastRewardTemplet(EventID) is { } last && board.m_bingoInfo.rewardList.Contains(last.ZeroBaseTileIndex);
        m_lastReward?.SetCompleteMark(isReceived);
    }

    void OnTouchBingoReward(int rewardIndex)
    {
        if (!m_specialMode && ZVMEventManager.IsReceiveableBingoReward(EventID, rewardIndex) && CheckEventTime())
        {
            Log.Info($"bingo rewardIndex : {rewardIndex}");
            ZVCPacketSender.Send_ZVMPacket_EVENT_BINGO_REWARD_REQ(EventID, rewardIndex);
        }
    }
}
