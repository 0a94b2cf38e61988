using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>One offer of the core pass: the rewards that it opens, and its price.</summary>
public sealed class ZVCUIComEventPassBuySlot : Component
{
    readonly List<ZVCUISlot> m_listCorePassRewardSlot = [];

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public Label m_lbPrice = null!;
    public Label m_lbDiscountRate = null!;
    public SceneObject m_objDiscountRate = null!;
    public Label m_lbOriginalPrice = null!;
    public SceneObject m_objOriginalPrice = null!;
    public Image m_imgPriceIcon = null!;
    public SceneObject m_slotContent = null!;
    public ZVCUIComStateButton m_purchaseButton = null!;

    /// <summary>Number of levels from one that is shown to the next.</summary>
    public int m_iPassLevelInterval;
    public int m_iSlotIconLabelFontSize;

    static ZVMEventPassTemplet? Pass =>
        ZVMEventPassTemplet.Find(ZVCScenManager.GetScenManager()?.GetEventPassDataManager().EventPassId ?? 0);

    /// <summary>Makes the icons that the pass has levels for.</summary>
    public void Init()
    {
        var count = (Pass?.PassMaxLevel ?? 0) / Math.Max(m_iPassLevelInterval, 1);
        while (m_listCorePassRewardSlot.Count < count && ZVCUISlot.GetNewInstance(m_slotContent) is { } slot)
        {
            slot.Init();
            slot.Object.Show();
            m_listCorePassRewardSlot.Add(slot);
        }
    }

    /// <param name="addPassLevel">What the offer brings besides; nothing of it is left to those at the last level.</param>
    public void SetData(
        string title,
        string desc,
        int userPassLevel,
        int addPassLevel,
        int priceId,
        int price,
        float discountPercent,
        int discountedPrice,
        Action onClickBuy
    )
    {
        if (Pass is not { } pass)
        {
            return;
        }

        (m_lbTitle.Text, m_lbDesc.Text) = (title, desc);
        foreach (var (index, slot) in m_listCorePassRewardSlot.Index())
        {
            ShowReward(slot, pass.PassRewardGroupId, (index + 1) * m_iPassLevelInterval, userPassLevel + addPassLevel);
        }

        m_imgPriceIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(priceId);
        var isReduced = discountPercent > 0;
        m_objDiscountRate.SetActive(isReduced);
        m_objOriginalPrice.SetActive(isReduced);
        m_lbDiscountRate.Text = GetString("SI_DP_EVENTPASS_DISCOUNT_PRICE", $"-{MathF.Round(discountPercent * 100)}%");
        m_lbOriginalPrice.Text = $"{price:N0}";
        m_lbPrice.Text = $"{(isReduced ? discountedPrice : price):N0}";
        m_purchaseButton.SetLock(addPassLevel > 0 && userPassLevel >= pass.PassMaxLevel);
        SetBindFunction(m_purchaseButton, onClickBuy);
    }

    void ShowReward(ZVCUISlot slot, int groupId, int level, int reachedLevel)
    {
        if (ZVMEventPassRewardTemplet.GetRewardTemplet(groupId, level) is not { } row)
        {
            return;
        }

        var data = ZVCUISlot.SlotData.MakeRewardTypeData(row.CoreRewardItemType, row.CoreRewardItemId, row.CoreRewardItemCount);
        slot.SetData(
            data,
            bShowName: true,
            ZVCUISlot.WillShowCount(data),
            bEnableLayoutElement: true,
            data.eType == ZVCUISlot.eSlotMode.ItemMisc ? slot.OpenItemBox : null
        );
        slot.OverrideName($"<size={m_iSlotIconLabelFontSize}>Lv {level}</size>", supportRichText: true, forceShow: true);
        slot.SetTopNotice(GetString("SI_DP_EVENT_PASS_REWARD_POSSIBLE"), reachedLevel >= level);
    }
}
