using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// What can be owned only once, or only so often, and what is given in place of more.
public sealed partial class ShopCustomer
{
    /// <summary>Null for what nothing replaces.</summary>
    public static ZVMRewardInfo? GetSubstitute(ZVM_REWARD_TYPE type, int id, int overCount) =>
        type switch
        {
            ZVM_REWARD_TYPE.RT_SKIN when ZVMSkinManager.GetSkinTemplet(id) is { } skin => Refund(
                skin.m_ReturnItemId,
                overCount * skin.m_ReturnItemCount
            ),
            ZVM_REWARD_TYPE.RT_MISC when ZVMOfficeInteriorTemplet.Find(id) is { RefundItem: { } item } interior => Refund(
                item.m_ItemMiscID,
                overCount * (int)interior.RefundItemPrice
            ),
            _ => null,
        };

    /// <summary>How many of a gain would be more than the player may own; 0 or less when all fit.</summary>
    public int GetOverCount(ZVM_REWARD_TYPE type, int id, int gain) =>
        type switch
        {
            ZVM_REWARD_TYPE.RT_EMOTICON => hasEmoticon(id) ? gain : gain - 1,
            ZVM_REWARD_TYPE.RT_SKIN => user.m_InventoryData.HasItemSkin(id) ? gain : gain - 1,
            ZVM_REWARD_TYPE.RT_MISC when ZVMOfficeInteriorTemplet.Find(id) is { } interior => gain
                + (int)user.OfficeData.GetInteriorCount(id)
                - interior.MaxStack,
            ZVM_REWARD_TYPE.RT_MISC when ZVMItemManager.IsRedudantItemProhibited(type, id) => gain
                + (int)user.m_InventoryData.GetCountMiscItem(id)
                - 1,
            _ => 0,
        };

    static ZVMRewardInfo Refund(int itemID, int count) =>
        new()
        {
            rewardType = ZVM_REWARD_TYPE.RT_MISC,
            paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE,
            ID = itemID,
            Count = count,
        };

    static ZVM_ERROR_CODE WhyOwned(ShopItemTemplet product) =>
        product.MiscProductTemplet switch
        {
            _ when product.m_ItemType == ZVM_REWARD_TYPE.RT_SKIN => ZVE_FAIL_SHOP_SKIN_ALREADY_OWNED,
            ZVMOfficeInteriorTemplet { InteriorCategory: InteriorCategory.FURNITURE } => NEC_FAIL_SHOP_FURNITURE_OWNED_MAX,
            ZVMOfficeInteriorTemplet { InteriorCategory: InteriorCategory.DECO } => NEC_FAIL_SHOP_DECORATION_ALREADY_OWNED,
            { m_ItemMiscType: ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME } => NEC_FAIL_SHOP_FRAME_ALREADY_OWNED,
            { m_ItemMiscType: ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND } => NEC_FAIL_SHOP_BACKGROUND_ALREADY_OWNED,
            _ => NEC_FAIL_SHOP_ALREADY_OWNED,
        };

    /// <summary>What one can own only once, such as a sticker: no reset brings it back.</summary>
    public bool OwnsTheOnlyOne(ShopItemTemplet product) =>
        ZVMItemManager.IsRedudantItemProhibited(product.m_ItemType, product.m_ItemID)
        && GetOverCount(product.m_ItemType, product.m_ItemID, 1) > 0;
}
