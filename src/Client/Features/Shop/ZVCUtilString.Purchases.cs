namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    /// <summary>A description may go on, behind a "|", with its wording for the first purchase.</summary>
    public static string GetShopDescriptionText(string? desc, bool bFirstBuy)
    {
        var wordings = (desc ?? "").Split('|');
        if (wordings.Length > 2)
        {
            Log.Warn("Too many tokens in shopstring : " + desc);
        }

        return wordings[bFirstBuy && wordings.Length > 1 ? 1 : 0];
    }

    public static string GetShopItemBuyMessage(ShopItemTemplet? productTemplet, bool bItemToMail) =>
        productTemplet is null
            ? ""
            : ZVCStringTable.GetString(
                bItemToMail ? "SI_DP_SHOP_ITEM_BUY_MESSAGE_ITEM_TO_MAIL"
                    : productTemplet.m_ItemType == ZVM_REWARD_TYPE.RT_MISC
                    && ZVMItemManager.GetItemMiscTempletByID(productTemplet.m_ItemID) is { IsUsable: true }
                        ? "SI_DP_SHOP_ITEM_BUY_MESSAGE_TO_OPEN"
                    : "SI_DP_SHOP_ITEM_BUY_MESSAGE_ELSE",
                productTemplet.GetItemName()
            );

    public static string GetShopItemBuyMessage(ZVMShopRandomListData? randomListData)
    {
        if (randomListData is not { itemId: var id, itemCount: var count })
        {
            return "";
        }

        return randomListData.itemType switch
        {
            ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_OPERATOR => Bought(
                "SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_UNIT",
                ZVMUnitManager.GetUnitTempletBase(id)?.GetUnitName()
            ),
            ZVM_REWARD_TYPE.RT_SHIP => Bought("SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_SHIP", ZVMUnitManager.GetUnitTempletBase(id)?.GetUnitName()),
            ZVM_REWARD_TYPE.RT_MISC or ZVM_REWARD_TYPE.RT_MISSION_POINT => Bought(
                "SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_MISC",
                ZVMItemManager.GetItemMiscTempletByID(id)?.GetItemName()
            ),
            ZVM_REWARD_TYPE.RT_USER_EXP => Bought(
                "SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_USER_EXP",
                ZVMItemManager.GetItemMiscTempletByRewardType(ZVM_REWARD_TYPE.RT_USER_EXP)?.GetItemName()
            ),
            ZVM_REWARD_TYPE.RT_EQUIP => Bought(
                "SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_EQUIP",
                GetItemEquipNameWithTier(ZVMItemManager.GetEquipTemplet(id))
            ),
            ZVM_REWARD_TYPE.RT_MOLD => Bought(
                "SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_MOLD",
                ZVMItemManager.GetItemMoldTempletByID(id)?.GetItemName()
            ),
            ZVM_REWARD_TYPE.RT_SKIN => Bought("SI_DP_SHOP_ITEM_BUY_MESSAGE_RT_SKIN", ZVMSkinManager.GetSkinTemplet(id)?.GetTitle()),
            _ => "",
        };

        string Bought(string key, string? name) => name is null ? "" : ZVCStringTable.GetString(key, name, count);
    }
}
