/*
 * Lets the player pay for several rewards with one attempt at a palace. The toggle sets the
 * multiplier to its least value or back to 1, and the counter then reports changes through
 * OnMultiplyChanged. Both ways store the number in m_CurrMultiplyRewardCount and redraw the palace
 * panel, whose price depends on it. Before a start, HasMultiplyCost checks the extra cost.
 */
namespace Veltrane.Client;

// Several rewards for one attempt, once every battle of the palace has been won.
public sealed partial class ZVCUIShadowPalace
{
    const int LeastMultiply = 2;

    /// <summary>The multiplier for the next start.</summary>
    int m_CurrMultiplyRewardCount = 1;

    public SceneObject m_objReadyMultiply = null!;
    public ZVCUIComToggle m_tgReadyMultiply = null!;
    public ZVCUIOperationMultiply m_ZVCUIOperationMultiply = null!;
    public SceneObject m_objPlayingMultiply = null!;
    public Label m_txtPlayingMultiply = null!;

    /// <summary>
    /// Null if no cost is defined for this scope; the counter then gets 0 for item and amount, and
    /// HasMultiplyCost lets the player through.
    /// </summary>
    static ZVMRewardMultiplyTemplet.RewardMultiplyItem? MultiplyCost =>
        ZVMRewardMultiplyTemplet.GetCostItem(ZVMRewardMultiplyTemplet.ScopeType.ShadowPalace);

    void InitMultiply()
    {
        // The second callback unticks the toggle, so that closing the counter and switching the
        // toggle off lead to the same state.
        m_ZVCUIOperationMultiply.Init(OnMultiplyChanged, () => m_tgReadyMultiply.Select(false));
        m_ZVCUIOperationMultiply.Object.Hide();
        m_objPlayingMultiply.Hide();
        m_objReadyMultiply.Hide();
        ZVCUtil.SetToggleValueChangedDelegate(m_tgReadyMultiply, OnClickMultiply);
    }

    /// <param name="isOtherPalace">What was chosen for the last one may not be allowed here.</param>
    void ShowMultiply(bool isOtherPalace)
    {
        var isOffered = ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SHADOW_PALACE_MULTIPLY);
        // The choice is offered only while no attempt is running. During one, the fixed multiplier
        // shows on its own palace and only from 2 upwards.
        m_objReadyMultiply.SetActive(isOffered && Run.currentPalaceId == 0);
        m_objPlayingMultiply.SetActive(isOffered && Run.currentPalaceId == m_selectPalaceID && Run.rewardMultiply > 1);
        m_txtPlayingMultiply.Text = ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_VALUE_1", Run.rewardMultiply);
        if (m_tgReadyMultiply.m_bChecked && (isOtherPalace || !m_objReadyMultiply.ActiveSelf))
        {
            m_tgReadyMultiply.Select(false);
        }
    }

    void OnClickMultiply(bool isOn)
    {
        // Switching on needs a palace record that allows it; otherwise the player is told why and
        // the toggle goes back.
        if (isOn && !CheckMultiply())
        {
            m_tgReadyMultiply.Select(false);
            return;
        }

        // Set before SetData, which takes it as the counter's starting value within the range from
        // 2 to the palace's maximum.
        m_CurrMultiplyRewardCount = isOn ? LeastMultiply : 1;
        m_ZVCUIOperationMultiply.Object.SetActive(isOn);
        if (Selected is { } palace)
        {
            m_ZVCUIOperationMultiply.SetData(
                MultiplyCost?.MiscItemId ?? 0,
                MultiplyCost?.MiscItemCount ?? 0,
                palace.STAGE_REQ_ITEM_ID,
                palace.STAGE_REQ_ITEM_COUNT,
                m_CurrMultiplyRewardCount,
                LeastMultiply,
                palace.MaxRewardMultiply
            );
            // With keys for a single attempt the counter stays at one.
            m_CurrMultiplyRewardCount = isOn ? m_ZVCUIOperationMultiply.Count : 1;
        }

        SetPalaceInfo(playsIntro: false);
    }

    bool CheckMultiply()
    {
        if (ZVMShadowPalaceManager.CanMultiplyReward(Run.palaceDataList.Find(record => record.palaceId == m_selectPalaceID)))
        {
            return true;
        }

        Prompts.TellText(ZVCPacketHandlers.GetErrorMessage(ZVM_ERROR_CODE.NED_FAIL_SHADOW_PALACE_MULTIPLY_CLEAR_DUNGEON));
        return false;
    }

    void OnMultiplyChanged(int count)
    {
        m_CurrMultiplyRewardCount = count;
        SetPalaceInfo(playsIntro: false);
    }

    /// <summary>Whether the player can pay. If not, tells what is lacking.</summary>
    bool HasMultiplyCost()
    {
        // Only the rewards beyond the first cost extra: at 10 items each, a multiplier of 3 needs
        // 20 and a multiplier of 1 needs none.
        var need = (MultiplyCost?.MiscItemCount ?? 0) * (m_CurrMultiplyRewardCount - 1);
        if (MultiplyCost is not { } cost || Holdings.Count(cost.MiscItemId) >= need)
        {
            return true;
        }

        ZVCShopManager.OpenItemLackPopup(cost.MiscItemId, need);
        return false;
    }
}
