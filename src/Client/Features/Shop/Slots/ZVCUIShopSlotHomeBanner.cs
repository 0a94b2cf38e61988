/*
 * Fills a carousel page from a banner row, trying the row's layout first and falling back to its
 * picture, and sends clicks on the page to the caller with that row.
 */
namespace Veltrane.Client;

/// <summary>A page of the front tab's carousel: a picture, or a layout that shows its product.</summary>
public sealed class ZVCUIShopSlotHomeBanner : Component
{
    public ZVCUIComStateButton m_btn = null!;
    public Image m_Image = null!;
    public EmbeddedLayout m_rtPrefabRoot = null!;

    public void SetData(ZVCShopBannerTemplet bannerTemplet, Action<ZVCShopBannerTemplet> onBtn)
    {
        var product = ShopItemTemplet.Find(bannerTemplet.m_ProductID);
        var layout = ZVCUIShopSlotPrefab.ShowProduct(m_rtPrefabRoot, bannerTemplet.m_ShopHome_BannerPrefab, product);
        m_Image.Object.SetActive(layout is null);
        m_Image.Sprite = layout is null
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(ZVCUIShop.ThumbnailBundle, bannerTemplet.m_ShopHome_BannerImage)
            : null;
        ZVCUtil.SetBindFunction(m_btn, () => onBtn(bannerTemplet));
        if (product is not null)
        {
            // The layout's buy button repeats the page's click, so it leads wherever the banner
            // leads.
            layout?.GetComponentBelow<ZVCUIComShopBuyButton>()?.SetData(product, () => onBtn(bannerTemplet));
        }
    }
}
