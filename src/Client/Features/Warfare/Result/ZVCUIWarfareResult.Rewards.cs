using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCUIWarfareResult
{
    static readonly Vector2 SlotSize = new(155, 218);

    public SceneObject m_objRewards = null!;
    public SceneObject m_ZVM_UI_WARFARE_RESULT_REWARDS_Content = null!;
    public SceneObject m_Rewards_alert = null!;
    public Image m_ZVM_UI_WARFARE_RESULT_REWARD_BONUS_TYPE = null!;
    public SceneObject m_ZVM_UI_WARFARE_RESULT_MULTIPLY_REWARD_TAG = null!;
    public Label m_MultiplyReward_COUNT_TEXT = null!;

    /// <summary>The plate is there from the beginning, what lies on it comes later.</summary>
    void HideRewards(bool isWin)
    {
        m_objRewards.SetActive(isWin);
        m_Rewards_alert.Hide();
        m_ZVM_UI_WARFARE_RESULT_REWARD_BONUS_TYPE.Object.Hide();
        m_ZVM_UI_WARFARE_RESULT_MULTIPLY_REWARD_TAG.Hide();
    }

    void ShowRewards(RunResult result)
    {
        var multiply = result.RewardMultiply;
        m_ZVM_UI_WARFARE_RESULT_MULTIPLY_REWARD_TAG.SetActive(multiply > 1);
        m_MultiplyReward_COUNT_TEXT.Text = ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_REWARD_COUNT", multiply);
        var rewards = result.MakeRewards();
        var size = FitSlots(rewards.Count, hasSquad: result.Squad.Any());
        foreach (var reward in rewards)
        {
            if (ZVCUIWRRewardSlot.GetNewInstance(m_ZVM_UI_WARFARE_RESULT_REWARDS_Content) is { } slot)
            {
                slot.SetUI(reward, m_lstZVCUIWRRewardSlot.Count, size);
                m_lstZVCUIWRRewardSlot.Add(slot);
            }
        }

        if (result is WarfareRunResult { IsWin: true } warfare)
        {
            m_Rewards_alert.SetActive(warfare.HasNoLoot);
            if (!warfare.HasNoLoot)
            {
                warfare.Stage?.ShowBonus(m_ZVM_UI_WARFARE_RESULT_REWARD_BONUS_TYPE.Object, m_ZVM_UI_WARFARE_RESULT_REWARD_BONUS_TYPE);
            }
        }
    }

    /// <summary>A few rewards fill the plate as well as many.</summary>
    /// <returns>How much larger than usual each is shown.</returns>
    float FitSlots(int count, bool hasSquad)
    {
        var (columns, size) = count switch
        {
            // The squad needs room below them.
            <= 3 => (3, hasSquad ? 1.5f : 1.95f),
            4 => (4, 1.5f),
            5 => (5, 1.2f),
            <= 10 when !m_objGoals.ActiveSelf => (5, 1.2f),
            _ => (6, 1),
        };
        var grid = m_ZVM_UI_WARFARE_RESULT_REWARDS_Content.GetComponent<GridGroup>()!;
        (grid.Columns, grid.CellSize) = (Math.Clamp(count, 1, columns), SlotSize * size);
        return size;
    }

    void CloseRewardSlots()
    {
        m_lstZVCUIWRRewardSlot.ForEach(static slot => slot.Close());
        m_lstZVCUIWRRewardSlot.Clear();
    }
}
