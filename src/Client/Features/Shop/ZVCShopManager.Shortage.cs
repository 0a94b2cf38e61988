namespace Veltrane.Client;

public static partial class ZVCShopManager
{
    // TODO(ZVCPopupShopBuyShortcut): an item with recommended products on sale offers those instead
    public static void OpenItemLackPopup(int itemID, int itemCnt) => ZVCPopupItemLack.Instance?.OpenItemMiscLackPopup(itemID, itemCnt);

    // TODO(ZVCShopManager): the whole rules of showing and of shelves that are bought at once
    public static bool CanExhibitItem(ShopItemTemplet? product, bool bIncludeLockedItemWithReason, bool bIgnoreContentUnlock) =>
        product is { m_bVisible: true, EnableByTag: true, ItemEnableByTag: true };

    public static int GetBundleItemPrice(ShopTabTemplet tab) => tab.Goods.Sum(static product => product.m_Price);

    public static int GetBundleItemPriceItemID(ShopTabTemplet tab) => tab.BundleTabPriceTemplet?.Key ?? -1;

    public static bool IsFirstBuy(int ProductID, ZVMUserData? userData) =>
        userData?.m_ShopData.histories.GetValueOrDefault(ProductID) is not { purchaseCount: not 0 };

    public static TabId GetShopMoveTab(int itemID) =>
        ZVMItemMiscTemplet.Find(itemID) is { } item ? new(item.m_ShortCutShopTabID, item.m_ShortCutShopIndex) : default;
}
