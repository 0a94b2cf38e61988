/*
 * Offers products for an item that has run short, taken from the list of recommended products in
 * the item's own templet. Open looks the item up and fetches the shop's list; OpenWindow runs from
 * the reply, and only if the list arrived. It fills m_lstProduct before the shelf is shown, since
 * the shelf's cells read that list by index.
 */
namespace Veltrane.Client;

/// <summary>The products that sell an item of which the player has too little.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_SHOP_BUY_SHORTCUT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupShopBuyShortcut : Popup<ZVCPopupShopBuyShortcut>
{
    List<ShopItemTemplet> m_lstProduct = [];

    public Label m_ZVM_UI_POPUP_SHOP_BUY_SHORTCUT_TOP_TEXT = null!;
    public ShopShelf m_Shelf = null!;
    public List<ZVCUIComStateButton> m_lstClose = null!;

    public override string MenuName => "상품 직접 구매 팝업";

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;
    /// <summary>
    /// Prices come in product order, then the two fixed currencies. Union drops repeats: prices of
    /// quartz, 5 and 5 give quartz, 5 and the package medal.
    /// </summary>
    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        [
            .. m_lstProduct
                .OrderBy(static product => product.m_OrderList)
                .Select(static product => product.m_PriceItemID)
                .Union([ZVMMain.IMI_QUARTZ, ZVMMain.IMI_PACKAGE_MEDAL]),
        ];

    public static void Open(int itemID)
    {
        // An unknown item id ends here, before anything is fetched.
        if (ZVMItemMiscTemplet.Find(itemID) is { } item)
        {
            ZVCShopManager.FetchShopItemList(
                ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL,
                isThere =>
                {
                    if (isThere)
                    {
                        Instance?.OpenWindow(item);
                    }
                    else
                    {
                        ZVCUIShop.SayListFailed();
                    }
                }
            );
        }
    }

    protected override void InitUI()
    {
        m_lstClose.ForEach(button => Bind(button, Close));
        m_Shelf.Init(
            static slot => slot.Init(static id => ZVCShopManager.SayRefusal(ZVCShopManager.OnBtnProductBuy(id))),
            (slot, index) => slot.SetData(m_lstProduct[index])
        );
    }

    void OpenWindow(ZVMItemMiscTemplet templet)
    {
        // A missing recommendation list counts as empty, and ids without a product drop out at
        // OfType. False sorts before true, so products with no purchases left go last; the sort is
        // stable, so the others keep the order of the recommendation.
        m_lstProduct =
        [
            .. (templet.m_lstRecommandProductItemIfNotEnough ?? [])
                .Select(ShopItemTemplet.Find)
                .OfType<ShopItemTemplet>()
                .Where(static product => ZVCShopManager.CanExhibitItem(product, bIncludeLockedItemWithReason: true))
                .OrderBy(static product => ZVCShopManager.GetBuyCountLeft(product.m_ProductID) == 0),
        ];
        m_ZVM_UI_POPUP_SHOP_BUY_SHORTCUT_TOP_TEXT.Text = ZVCStringTable.GetString(
            "SI_DP_ITEM_NOT_ENOUGH_PRODUCT_POPUP_DESC",
            templet.GetItemName()
        );
        UIOpened();
        m_Shelf.Show(ShopDisplayType.Card, m_lstProduct.Count);
    }
}
