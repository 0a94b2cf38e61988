/*
 * Shows the rewards for sets of lines as rows, and the reward for the whole board in a slot of its
 * own. Open keeps the event and the claim callback, and Refresh reads the board again, so it can
 * be called whenever lines or claims change. A claim only passes the reward's index to the
 * callback; the rows change at the next Refresh.
 */
namespace Veltrane.Client;

/// <summary>What several lines of a bingo board are worth together, and the reward for the whole board.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT", "ZVM_UI_POPUP_EVENT_BINGO_REWARD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventBingoReward : Popup<ZVCPopupEventBingoReward>
{
    public ZVCUIComStateButton m_close = null!;
    public ZVCUIComStateButton m_back = null!;
    public ZVCUISlot m_rewardSlot = null!;
    public Label m_txtRewardName = null!;
    public List<ZVCPopupEventBingoRewardSlot> m_listSlot = [];

    int m_eventID;
    Action<int>? dOnComplete;

    public override string MenuName => "Bingo Reward";

    /// <param name="onComplete">Gets the index of a reward that the player claims.</param>
    public void Open(int eventID, Action<int> onComplete)
    {
        (m_eventID, dOnComplete) = (eventID, onComplete);
        Refresh();
        UIOpened();
    }

    public void Refresh()
    {
        // Without rewards or a board for the event, the popup keeps what it showed before; Open
        // brings it up all the same.
        if (ZVMEventManager.GetBingoRewardTempletList(m_eventID) is not { } all || ZVMEventManager.GetBingoData(m_eventID) is not { } board)
        {
            return;
        }

        // Other kinds are left out of the rows; the reward for the whole board is looked up
        // separately below.
        var rewards = all.FindAll(static reward => reward.m_BingoCompletType == BingoCompleteType.LINE_SET);
        var lineCount = board.GetBingoLine().Count;
        foreach (var (row, reward) in m_listSlot.ShowFor(rewards))
        {
            row.SetData(reward, lineCount, IsClaimed(reward));
        }

        ShowLast(ZVMEventManager.GetBingoLastRewardTemplet(m_eventID));

        // Claims are recorded by the same index that the claim callback receives, so the two must
        // stay in step.
        bool IsClaimed(ZVMEventBingoRewardTemplet reward) => board.m_bingoInfo.rewardList.Contains(reward.ZeroBaseTileIndex);

        void ShowLast(ZVMEventBingoRewardTemplet? last)
        {
            m_rewardSlot.SetActive(last is not null);
            // Emptied first, so that the name from an earlier event does not remain when there is
            // nothing to show.
            m_txtRewardName.Text = "";
            // Needs at least one reward in the list, and only the first is shown.
            if (last is { rewards: [var first, ..] })
            {
                m_rewardSlot.ShowReward(first, IsClaimed(last));
                m_txtRewardName.Text = ZVCUISlot.GetName(ZVCUISlot.SlotData.MakeRewardTypeData(first));
            }
        }
    }

    protected override void InitUI()
    {
        Bind(m_close, Close);
        Bind(m_back, Close);
        m_rewardSlot.Init();
        // The field is read at the touch, not now, so rows bound once still call the callback of
        // the latest Open.
        m_listSlot.ForEach(row => row.Init(reward => dOnComplete?.Invoke(reward.ZeroBaseTileIndex)));
    }
}
