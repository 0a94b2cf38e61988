namespace Veltrane.Client;

/// <summary>One way of giving: what it costs, and what it brings to guild and giver.</summary>
public sealed class ZVCPopupGuildDonationSlot : Component
{
    const string Pictures = "AB_UI_ZVM_UI_CONSORTIUM_TEXTURE";

    GuildDonationTemplet? m_cGuildDonationTemplet;
    Action<int>? m_dOnSlot;

    public Label m_lbTitle = null!;
    public Image m_imgIcon = null!;
    public List<ZVCUISlot> m_lstRewardSlot = [];
    public Image m_imgUseResourceIcon = null!;
    public Label m_lbUseResourceCount = null!;

    /// <summary>The whole card.</summary>
    public ZVCUIComStateButton m_btnSlot = null!;
    public ZVCUIComStateButton m_btnResource = null!;

    public void InitUI(Action<int> onSlot)
    {
        m_dOnSlot = onSlot;
        m_lstRewardSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_btnSlot, OnClick);
        ZVCUtil.SetBindFunction(m_btnResource, OnClick);
    }

    public void SetData(GuildDonationTemplet? templet)
    {
        m_cGuildDonationTemplet = templet;
        Object.SetActive(templet is not null);
        if (templet is null)
        {
            return;
        }

        m_lbTitle.Text = ZVCStringTable.GetString(templet.DonateText);
        m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(Pictures, templet.DonateImgFileName);
        foreach (var (i, slot) in m_lstRewardSlot.Index())
        {
            ShowReward(slot, templet.m_DonationReward.ElementAtOrDefault(i));
        }

        m_imgUseResourceIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(templet.reqItemUnit.ItemId);
        Bill.ShowPrice(m_lbUseResourceCount, templet.reqItemUnit.Count, templet.reqItemUnit.ItemId);
        var isOver = ZVCGuildManager.GetRemainDonationCount() < 1;
        m_btnSlot.SetLock(isOver);
        m_btnResource.SetLock(isOver);
        if (isOver)
        {
            m_lbUseResourceCount.Color = Palette.Muted;
        }
    }

    static void ShowReward(ZVCUISlot slot, GuildDonationTemplet.DonationReward? reward)
    {
        slot.Object.SetActive(reward is not null);
        if (reward is { RewardType: ZVM_REWARD_TYPE.RT_MISC })
        {
            slot.SetMiscItemData(reward.RewardID, reward.RewardValue, false, true, true, null);
        }
        else if (reward is not null)
        {
            Log.Error("기부 보상이 MISC 타입이 아님 - 해당 타입 작업 필요함");
        }
    }

    void OnClick()
    {
        if (!m_btnSlot.m_bLock && m_cGuildDonationTemplet is { reqItemUnit: var cost } donation && Bill.Check((cost.ItemId, cost.Count)))
        {
            m_dOnSlot?.Invoke(donation.ID);
        }
    }
}
