/*
 * Turns shop data into the texts, colours and grades that slots and popups display. Ribbons, reset
 * types and grades are mapped by switches, each with a fallback for values that it doesn't name.
 * The cash count methods write the sum of free and paid goods only when UseSuperuserItemCount
 * allows it, and tell the caller whether they did.
 */
namespace Veltrane.Client;

// Ribbons, counts and grades, as slots and popups show them.
public static partial class ZVCShopManager
{
    public static string GetRibbonString(ShopItemRibbon ribbonType) =>
        ribbonType switch
        {
            ShopItemRibbon.ONE_PLUS_ONE => "1 + 1",
            ShopItemRibbon.FIRST_PURCHASE => ZVCUtilString.GET_STRING_SHOP_FIRST_PURCHASE,
            ShopItemRibbon.NEW => ZVCUtilString.GET_STRING_SHOP_NEW,
            ShopItemRibbon.LIMITED => ZVCUtilString.GET_STRING_SHOP_LIMIT,
            ShopItemRibbon.TIME_LIMITED => ZVCUtilString.GET_STRING_SHOP_TIME_LIMIT,
            ShopItemRibbon.POPULAR => ZVCUtilString.GET_STRING_SHOP_POPULAR,
            ShopItemRibbon.SPECIAL => ZVCUtilString.GET_STRING_SHOP_SPECIAL,
            ShopItemRibbon.EVENT => ZVCStringTable.GetString("SI_DP_SHOP_EVENT"),
            ShopItemRibbon.HOT => ZVCStringTable.GetString("SI_DP_SHOP_HOT"),
            ShopItemRibbon.BEST => ZVCUtilString.GET_STRING_SHOP_BEST,
            _ => "",
        };

    /// <summary>
    /// Ribbons that are not listed, such as LIMITED, are white.
    /// </summary>
    public static Color GetRibbonColor(ShopItemRibbon ribbonType) =>
        ribbonType switch
        {
            ShopItemRibbon.NEW or ShopItemRibbon.BEST => ZVCUtil.GetColor("#FFC528"),
            ShopItemRibbon.EVENT => ZVCUtil.GetColor("#E996F3"),
            ShopItemRibbon.HOT => ZVCUtil.GetColor("#FF4B40"),
            _ => Color.White,
        };

    public static string GetBuyCountString(SHOP_RESET_TYPE type, int currentCount, int maxCount, bool bRemoveBracket = false)
    {
        // The weekly range relies on the numbering of SHOP_RESET_TYPE: a value from WEEK to
        // WEEK_SAT counts as weekly, so a type that isn't weekly must not be numbered between
        // them.
        var key = type switch
        {
            SHOP_RESET_TYPE.Unlimited => null,
            SHOP_RESET_TYPE.DAY => "SI_DP_SHOP_DAY_PURCHASE_COUNT_TWO_PARAM",
            >= SHOP_RESET_TYPE.WEEK and <= SHOP_RESET_TYPE.WEEK_SAT => "SI_DP_SHOP_WEEK_PURCHASE_COUNT_TWO_PARAM",
            SHOP_RESET_TYPE.MONTH => "SI_DP_SHOP_MONTH_PURCHASE_COUNT_TWO_PARAM",
            SHOP_RESET_TYPE.FIXED => "SI_DP_SHOP_ACCOUNT_PURCHASE_COUNT_TWO_PARAM",
            _ => "SI_DP_SHOP_PURCHASE_COUNT_TWO_PARAM",
        };
        var text = key is null ? "" : ZVCStringTable.GetString(key, currentCount, maxCount);
        // Cuts the first and last character whatever they are: "(1/5)" becomes "1/5". The length
        // test keeps the empty text of Unlimited from failing.
        return bRemoveBracket && text.Length >= 2 ? text[1..^1] : text;
    }

    /// <summary>
    /// An item that isn't found, or a type without a grade, comes out as NIG_N. A skin that isn't
    /// found differs: the inner switch falls to its default and gives NIG_R, as for a skin grade
    /// not named there.
    /// </summary>
    public static ZVM_ITEM_GRADE GetGrade(ShopItemTemplet templet) => GetGrade(templet.m_ItemType, templet.m_ItemID);

    /// <summary>The grades of units and emoticons are numbered as those of items.</summary>
    public static ZVM_ITEM_GRADE GetGrade(ZVM_REWARD_TYPE type, int id) =>
        type switch
        {
            ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP or ZVM_REWARD_TYPE.RT_OPERATOR => (ZVM_ITEM_GRADE?)
                ZVMUnitManager.GetUnitTempletBase(id)?.m_ZVM_UNIT_GRADE,
            ZVM_REWARD_TYPE.RT_MISC => ZVMItemMiscTemplet.Find(id)?.m_ZVM_ITEM_GRADE,
            ZVM_REWARD_TYPE.RT_EQUIP => ZVMItemManager.GetEquipTemplet(id)?.m_ZVM_ITEM_GRADE,
            ZVM_REWARD_TYPE.RT_MOLD => ZVMItemManager.GetItemMoldTempletByID(id)?.m_Grade,
            ZVM_REWARD_TYPE.RT_EMOTICON => (ZVM_ITEM_GRADE?)ZVMEmoticonTemplet.Find(id)?.m_EmoticonGrade,
            ZVM_REWARD_TYPE.RT_SKIN => ZVMSkinManager.GetSkinTemplet(id)?.m_SkinGrade switch
            {
                SKIN_GRADE.SG_VARIATION => ZVM_ITEM_GRADE.NIG_N,
                SKIN_GRADE.SG_RARE => ZVM_ITEM_GRADE.NIG_SR,
                SKIN_GRADE.SG_PREMIUM => ZVM_ITEM_GRADE.NIG_SSR,
                _ => ZVM_ITEM_GRADE.NIG_R,
            },
            _ => null,
        } ?? ZVM_ITEM_GRADE.NIG_N;

    /// <summary>
    /// DEFINE_SERVICE turns this off for superusers too. Comparing with true makes a missing user
    /// count as no superuser.
    /// </summary>
    public static bool UseSuperuserItemCount() => !ZVCDefineManager.DEFINE_SERVICE && User?.IsSuperUser() == true;

    /// <summary>
    /// Free and paid goods become one number: 1200 and 300 give 1,500 where the culture groups with
    /// commas.
    /// </summary>
    public static string GetItemCountString(long freeCount, long cashCount) => $"{freeCount + cashCount:N0}";

    /// <summary>True when it has written the developers' count, so that the caller leaves its own out.</summary>
    public static bool ShowShopItemCashCount(ZVCUISlot? slot, ZVCUISlot.SlotData slotData, long freeCount, long paidCount)
    {
        if (slot is null || !UseSuperuserItemCount())
        {
            return false;
        }

        slot.SetSlotItemCountString(ZVCUISlot.WillShowCount(slotData), GetItemCountString(freeCount, paidCount));
        return true;
    }

    /// <inheritdoc cref="ShowShopItemCashCount(ZVCUISlot, ZVCUISlot.SlotData, long, long)"/>
    public static bool ShowShopItemCashCount(Label? label, long freeCount, long paidCount)
    {
        // ZVCUIShopSlotSmall writes its own count first and ignores the answer, so a refusal has
        // to leave the label untouched and a success has to replace the text.
        if (label is null || !UseSuperuserItemCount())
        {
            return false;
        }

        label.Text = GetItemCountString(freeCount, paidCount);
        return true;
    }
}
