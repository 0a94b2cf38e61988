namespace Veltrane.Client;

public static partial class ZVCShopManager
{
    // TODO(ZVCPopupShopBuyShortcut): an item with recommended products on sale offers those instead
    public static void OpenItemLackPopup(int itemID, int itemCnt) => ZVCPopupItemLack.Instance?.OpenItemMiscLackPopup(itemID, itemCnt);

    public static TabId GetShopMoveTab(int itemID) =>
        ZVMItemMiscTemplet.Find(itemID) is { } item ? new(item.m_ShortCutShopTabID, item.m_ShortCutShopIndex) : default;
}
