namespace Veltrane.Client;

/// <summary>What the shop's tables call things, in the player's language.</summary>
public static class ShopTexts
{
    extension(ShopItemTemplet product)
    {
        public bool PaysOverTime => product.IsSubscribeItem() || product.m_PurchaseEventType == PURCHASE_EVENT_REWARD_TYPE.LEVELUP_PACKAGE;

        public string GetItemName() => ZVCStringTable.GetString(product.m_ItemName);

        /// <summary>How many the player can still buy, and in what time; null for any number.</summary>
        public string? GetStockText() =>
            ZVCShopManager.GetBuyCountLeft(product.m_ProductID) switch
            {
                < 0 => null,
                var left when product.TabTemplet is { IsCountResetType: true } => ZVCStringTable.GetString(
                    "SI_DP_SHOP_PURCHASE_COUNT_TWO_PARAM",
                    left,
                    product.m_QuantityLimit
                )[1..^1],
                var left => ZVCShopManager.GetBuyCountString(product.resetType, left, product.m_QuantityLimit, bRemoveBracket: true)
                    is { Length: > 0 } text
                    ? text
                    : null,
            };

        public string GetItemDesc() => TextOrNone(product.m_Item_Desc);

        /// <summary>Furniture and decoration first say what they do for a room.</summary>
        public string GetItemDescPopup() => ItemNames.InteriorFacts(product.MiscProductTemplet) + TextOrNone(product.m_Item_Desc_Popup);
    }

    extension(ShopTabTemplet tab)
    {
        public string GetTabName() => ZVCStringTable.GetString(tab.m_TabName);
    }

    static string TextOrNone(string key) => key.Length == 0 ? "" : ZVCStringTable.GetString(key);
}
