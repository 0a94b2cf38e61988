namespace Veltrane.Client;

/// <summary>A layout's own buy button, in place of its slot's.</summary>
public sealed class ZVCUIComShopBuyButton : Component
{
    public ZVCUIComStateButton m_cbtnBuy = null!;
    public ShopPrice m_Price = null!;
    public ShopReddot? m_Reddot;

    public void SetData(ShopItemTemplet shopTemplet, Action onBtnBuy)
    {
        var isOffered =
            ZVCShopManager.GetBuyCountLeft(shopTemplet.m_ProductID) != 0
            && ZVCShopManager.IsProductAvailable(shopTemplet, out _, bIncludeLockedItemWithReason: true);
        m_Price.SetData(shopTemplet);
        m_Price.Object.SetActive(isOffered);
        m_cbtnBuy.SetLock(!isOffered);
        m_Reddot?.SetData(ZVCShopManager.GetReddotType(shopTemplet));
        ZVCUtil.SetBindFunction(
            m_cbtnBuy,
            () =>
            {
                onBtnBuy();
                m_Reddot?.SetData(ZVCShopManager.GetReddotType(shopTemplet));
            }
        );
    }
}
