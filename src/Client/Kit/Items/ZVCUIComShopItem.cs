/*
 * Shows one shop product as a button with name, icon and price, and keeps its stock state current.
 * SetData runs on activation, on Refresh and when a countdown ends; it resets the countdown and
 * lets ShowStock choose between buyable, locked until the reset, and hidden. OnFrame renews the
 * remaining time by a timer, which changes nothing while no reset time is set.
 */
namespace Veltrane.Client;

/// <summary>One product of the shop, offered beside another screen. Sold out, it counts down to its return.</summary>
public sealed class ZVCUIComShopItem : Component
{
    /// <summary>In ticks; none while nothing is counted down.</summary>
    long? m_ShopPackageNextResetTime;
    readonly FrameTimer everySecond = new();

    public ZVCUIComStateButton m_btnShopPackageItem = null!;
    public Image? m_imgShopItemIcon;
    public Image? m_imgShopItemIconOff;
    public Label? m_lbShopItemName;
    public Image? m_imgShopPackageItemCost;
    public Label? m_lbShopPackageItemCost;
    public Label? m_ShopPackageRemainTime;
    public int m_ShopPackageItemId;
    public Sprite? m_sprShopItemIcon;

    public void Refresh() => SetData();

    public void SetData()
    {
        // Cleared first, so that only ShowStock can start a countdown again; a reset time that has
        // passed would otherwise call SetData at each later tick.
        m_ShopPackageNextResetTime = null;
        ZVCUtil.SetBindFunction(m_btnShopPackageItem, OnClickShopItem);
        if (ShopItemTemplet.Find(m_ShopPackageItemId) is not { PriceTemplet: { } priceItem } product)
        {
            return;
        }

        ZVCUtil.SetLabelText(m_lbShopItemName, ZVCStringTable.GetString(product.m_ItemName));
        if (m_sprShopItemIcon is not null)
        {
            ZVCUtil.SetImageSprite(m_imgShopItemIcon, m_sprShopItemIcon);
            ZVCUtil.SetImageSprite(m_imgShopItemIconOff, m_sprShopItemIcon);
        }

        // Undoes the hiding that ShowStock may have done for an earlier state.
        Object.Show();
        if (product is { m_bEnabled: true, EnableByTag: true, ItemEnableByTag: true })
        {
            ZVCUtil.SetImageSprite(m_imgShopPackageItemCost, ZVCResourceUtility.GetOrLoadMiscItemIcon(priceItem));
            ZVCUtil.SetLabelText(m_lbShopPackageItemCost, $"{product.m_Price:N0}");
            ShowStock(product);
        }
    }

    protected override void OnActivated() => SetData();

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            UpdateShopPackageRemainTime();
        }
    }

    void ShowStock(ShopItemTemplet product)
    {
        if (ZVCShopManager.GetBuyCountLeft(product.Key) >= 1)
        {
            m_btnShopPackageItem.UnLock();
            // Affects the colour alone: with 300 held and a price of 500 the price turns to harm,
            // but the button stays unlocked.
            var canPay = Holdings.Count(product.m_PriceItemID) >= product.m_Price;
            ZVCUtil.SetLabelTextColor(m_lbShopPackageItemCost, canPay ? Palette.Text : Palette.Harm);
        }
        else if (
            ZVCScenManager.CurrentUserData()?.m_ShopData.histories.GetValueOrDefault(product.Key) is { } history
            && !ZVCSynchronizedTime.IsFinished(history.nextResetDate)
        )
        {
            // Reached only with the reset still ahead, so the update below normally just writes
            // the time and does not come back through SetData.
            m_ShopPackageNextResetTime = history.nextResetDate;
            m_btnShopPackageItem.Lock();
            UpdateShopPackageRemainTime();
        }
        else
        {
            // Sold out with no purchase history, or with the reset already past, there is nothing
            // to count down to.
            Object.Hide();
        }
    }

    void UpdateShopPackageRemainTime()
    {
        if (m_ShopPackageNextResetTime is not { } reset)
        {
            return;
        }

        ZVCUtil.SetLabelText(m_ShopPackageRemainTime, ZVCSynchronizedTime.GetTimeLeftString(reset));
        if (ZVCSynchronizedTime.IsFinished(reset))
        {
            SetData();
        }
    }

    void OnClickShopItem() => ZVCShopManager.OnBtnProductBuy(m_ShopPackageItemId);
}
