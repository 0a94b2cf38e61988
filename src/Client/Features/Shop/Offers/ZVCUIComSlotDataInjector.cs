using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>A reward in a product's layout. One that nobody fills shows the reward that the layout gives it.</summary>
public sealed class ZVCUIComSlotDataInjector : Component
{
    bool m_bSetDataComplete;

    public ZVCUISlot? m_itemSlot;
    public Label? m_lbName;
    public Label? m_lbDesc;
    public Label? m_lbCount;
    public bool m_bClickAction = true;

    /// <summary>Empty for the plain number.</summary>
    public string CountFormat = "{0:n0}";
    public ZVM_REWARD_TYPE m_rewardType;
    public int m_rewardID;
    public int m_count;

    /// <summary>Null hides it.</summary>
    public void SetData(ZVMRewardInfo? reward, bool isReceived)
    {
        SetData(reward?.rewardType ?? ZVM_REWARD_TYPE.RT_NONE, reward?.ID ?? 0, reward?.Count ?? 0);
        m_itemSlot?.SetCompleteMark(isReceived);
    }

    /// <inheritdoc cref="SetData(ZVMRewardInfo, bool)"/>
    public void SetData(ZVMRandomBoxItemTemplet? entry) =>
        SetData(entry?.m_reward_type ?? ZVM_REWARD_TYPE.RT_NONE, entry?.m_RewardID ?? 0, entry?.TotalQuantity_Max ?? 0);

    public void SetData(ZVM_REWARD_TYPE rewardType, int rewardID, int count)
    {
        m_bSetDataComplete = true;
        Object.SetActive(rewardType != ZVM_REWARD_TYPE.RT_NONE);
        if (!Object.ActiveSelf)
        {
            return;
        }

        var data = SlotData.MakeRewardTypeData(rewardType, rewardID, count);
        m_itemSlot?.Init();
        m_itemSlot?.SetData(data, bShowName: false, bShowNumber: count > 1, bEnableLayoutElement: false, null);
        if (m_bClickAction)
        {
            m_itemSlot?.SetOnClickAction(
                SlotClickType.RatioList,
                SlotClickType.ChoiceList,
                SlotClickType.BoxList,
                SlotClickType.MoldList,
                SlotClickType.ItemBox
            );
        }

        m_lbName?.Text = GetName(data);
        m_lbDesc?.Text = GetDesc(data);
        m_lbCount?.Text = GetCountString(count);
        ZVCShopManager.ShowShopItemCashCount(m_itemSlot, data, count, 0);
    }

    protected override void OnFirstFrame()
    {
        if (!m_bSetDataComplete)
        {
            SetData(m_rewardType, m_rewardID, m_count);
        }
    }

    string GetCountString(int count) =>
        ZVCShopManager.UseSuperuserItemCount() ? ZVCShopManager.GetItemCountString(count, 0)
        : CountFormat.Length == 0 ? $"{count}"
        : string.Format(null, CountFormat, count);
}
