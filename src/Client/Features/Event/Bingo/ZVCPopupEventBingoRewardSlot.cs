/*
 * One row of the bingo reward popup. SetData fills it and works out whether the reward can be
 * claimed, and a touch on the button hands the current reward to the callback given to Init.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>What so many lines of a bingo board are worth.</summary>
public sealed class ZVCPopupEventBingoRewardSlot : Component
{
    public Label m_txtTitle = null!;
    public List<ZVCUISlot> m_listSlot = [];

    /// <summary>There are enough lines.</summary>
    public SceneObject? m_objClear;

    /// <summary>The reward is claimed.</summary>
    public SceneObject? m_objComplete;
    public ZVCUIComStateButton m_btnComplete = null!;
    public SceneObject? m_btnDisable;
    public Label? m_txtButton;

    /// <summary>
    /// Null until the first SetData, which therefore has to run before the button can be touched.
    /// The button reads it at the touch, so a reused row reports its latest reward.
    /// </summary>
    ZVMEventBingoRewardTemplet? m_rewardTemplet;

    public void Init(Action<ZVMEventBingoRewardTemplet> onTouchComplete)
    {
        m_listSlot.ForEach(static slot => slot.Init());
        SetBindFunction(m_btnComplete, () => onTouchComplete(m_rewardTemplet!));
    }

    public void SetData(ZVMEventBingoRewardTemplet reward, int lineCount, bool isClaimed)
    {
        m_rewardTemplet = reward;
        m_txtTitle.Text = ZVCStringTable.GetString("SI_DP_EVENT_BINGO_REWARD_BINGO_LINE_TITLE", reward.m_BingoCompletTypeValue);
        foreach (var (slot, entry) in m_listSlot.ShowFor(reward.rewards))
        {
            slot.ShowReward(entry, isClaimed);
        }

        // A reward for 3 lines stays closed at 2, opens at 3 or more, and closes again once it is
        // claimed.
        var canClaim = !isClaimed && lineCount >= reward.m_BingoCompletTypeValue;
        SetGameobjectActive(m_objClear, canClaim);
        SetGameobjectActive(m_btnComplete, canClaim);
        // The same disabled button stands for too few lines and for a claimed reward; the label
        // and m_objComplete tell them apart.
        SetGameobjectActive(m_btnDisable, !canClaim);
        SetGameobjectActive(m_objComplete, isClaimed);
        SetLabelText(
            m_txtButton,
            ZVCStringTable.GetString(isClaimed ? "SI_DP_EVENT_BINGO_REWARD_GET_COMPLET" : "SI_DP_EVENT_BINGO_REWARD_GET")
        );
    }
}
