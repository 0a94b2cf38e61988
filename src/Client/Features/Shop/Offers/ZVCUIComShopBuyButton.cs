/*
 * Draws a product's price, lock, arrow, caption and red dot from what ZVCShopManager says at the
 * time of SetData, and binds the button to the caller's action.
 */
namespace Veltrane.Client;

/// <summary>A layout's own buy button, in place of its slot's.</summary>
public sealed class ZVCUIComShopBuyButton : Component
{
    public ZVCUIComStateButton m_cbtnBuy = null!;
    public ShopPrice m_Price = null!;
    public Label m_lbTitle = null!;

    /// <summary>Points on, while it can be bought.</summary>
    public SceneObject m_objArrow = null!;
    public ShopReddot? m_Reddot;

    public void SetData(ShopItemTemplet shopTemplet, Action onBtnBuy)
    {
        var left = ZVCShopManager.GetBuyCountLeft(shopTemplet.m_ProductID);
        // Only a count of exactly 0 rules the product out here; any other, even a negative one,
        // leaves the decision to IsProductAvailable.
        var isOffered = left != 0 && ZVCShopManager.IsProductAvailable(shopTemplet, out _, bIncludeLockedItemWithReason: true);
        m_Price.SetData(shopTemplet);
        m_Price.Object.SetActive(isOffered);
        m_cbtnBuy.SetLock(!isOffered);
        m_objArrow.SetActive(isOffered);
        // A product that is locked for another reason than its count keeps the purchase caption.
        m_lbTitle.Text = ZVCStringTable.GetString(left == 0 ? "SI_SHOP_BOUGHT" : "SI_DP_SHOP_PURCHASE");
        m_Reddot?.SetData(ZVCShopManager.GetReddotType(shopTemplet));
        ZVCUtil.SetBindFunction(
            m_cbtnBuy,
            () =>
            {
                onBtnBuy();
                // Asked again, since the action may have changed the answer.
                m_Reddot?.SetData(ZVCShopManager.GetReddotType(shopTemplet));
            }
        );
    }
}
