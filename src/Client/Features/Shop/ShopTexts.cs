namespace Veltrane.Client;

/// <summary>What the shop's tables call things, in the player's language.</summary>
public static class ShopTexts
{
    extension(ShopItemTemplet product)
    {
        public string GetItemName() => ZVCStringTable.GetString(product.m_ItemName);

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
