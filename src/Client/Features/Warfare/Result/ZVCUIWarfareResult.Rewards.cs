namespace Veltrane.Client;

public sealed partial class ZVCUIWarfareResult
{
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
        foreach (var reward in result.MakeRewards())
        {
            if (ZVCUIWRRewardSlot.GetNewInstance(m_ZVM_UI_WARFARE_RESULT_REWARDS_Content) is { } slot)
            {
                slot.SetUI(reward, m_lstZVCUIWRRewardSlot.Count);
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

    void CloseRewardSlots()
    {
        m_lstZVCUIWRRewardSlot.ForEach(static slot => slot.Close());
        m_lstZVCUIWRRewardSlot.Clear();
    }
}
