namespace Veltrane.Client;

/// <summary>The products that open once another has been bought out.</summary>
[ScreenLayout(ZVCUIShop.ASSET_BUNDLE_NAME, "ZVM_UI_POPUP_SHOP_BUY_PACKAGE_PREVIEW", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopLinkPreview : Popup<ZVCPopupShopLinkPreview>
{
    /// <summary>Width of a product and of the gap beside it.</summary>
    const float ColumnWidth = 392;

    List<ShopItemTemplet> m_lstLinkedItems = [];

    public ShopShelf m_Shelf = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;

    public override string MenuName => "LinkPreview";

    public void Open(int ProductID)
    {
        if (ZVCShopManager.GetLinkedItem(ProductID) is { } linked)
        {
            m_lstLinkedItems = linked;
            UIOpened();

            // The shelf has two columns. A single product stands in the middle.
            m_Shelf.Object.SizeDelta = m_Shelf.Object.SizeDelta with
            {
                X = linked.Count == 1 ? -ColumnWidth : 0,
            };
            m_Shelf.Show(ShopDisplayType.Card, linked.Count);
        }
    }

    protected override void InitUI()
    {
        Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);
        m_Shelf.Init(static slot => slot.Init(OnSelectSlot), (slot, index) => slot.SetData(m_lstLinkedItems[index]));
    }

    static void OnSelectSlot(int productID)
    {
        if (ShopItemTemplet.Find(productID) is { MiscProductTemplet.IsPackageItem: true } package)
        {
            ZVCPopupShopPackageConfirm.OpenNewInstance()?.OpenPreview(package);
        }
    }
}
