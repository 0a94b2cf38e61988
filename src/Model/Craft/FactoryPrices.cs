/*
 * Works out what a factory job costs as a list of item ids and counts. Crafting credits go through
 * the craft discount, and the credits for enchanting, refining and changing options or sets go
 * through the tuning discount in Credits. Prices of sockets and upgrades are listed as the
 * templets give them, with no discount step.
 */
using Price = (int ItemId, long Count);

namespace Veltrane.Model;

/// <summary>What the work of the factory costs a player, discounts taken off: the screens show what the server takes.</summary>
public static class FactoryPrices
{
    /// <summary>
    /// The discount is worked out on the credits of the whole batch, not per piece: 200 credits for
    /// 5 pieces go in as 1,000. Other materials are widened to long before they are multiplied.
    /// </summary>
    public static List<Price> OfCraft(ZVMUserData user, ZVMItemMoldTemplet mold, int count) =>
        mold.m_MaterialList.ConvertAll<Price>(material =>
            material.m_MaterialID == ZVMMain.IMI_CREDIT
                ? (ZVMMain.IMI_CREDIT, DiscountedInCraft(user, material.m_MaterialValue * count))
                : (material.m_MaterialID, (long)material.m_MaterialValue * count)
        );

    public static List<Price> OfEnchant(ZVMUserData user, int feedExp) =>
        [Credits(user, feedExp * ZVMItemManager.ZVM_ENCHANT_CREDIT_MULTI_VALUE)];

    public static List<Price> OfRefine(ZVMUserData user, ZVMEquipTemplet equip) =>
        [(ZVMMain.IMI_ITEM_MISC_TUNING_MATERIAL, equip.m_PrecisionReqItem), Credits(user, equip.m_PrecisionReqResource)];

    public static List<Price> OfOptionChange(ZVMUserData user, ZVMEquipTemplet equip) =>
        [(ZVMMain.IMI_ITEM_MISC_TUNING_MATERIAL, equip.m_RandomStatReqItem), Credits(user, equip.m_RandomStatReqResource)];

    public static List<Price> OfSetChange(ZVMUserData user, ZVMEquipTemplet equip) =>
        [(equip.m_RandomSetReqItemID, equip.m_RandomSetReqItemValue), Credits(user, equip.m_RandomSetReqResource)];

    /// <summary>
    /// A null from GetSocketOpenResource becomes an empty list, that is, no price.
    /// </summary>
    public static List<Price> OfSocket(ZVMEquipTemplet equip, int socketIndex) => Of(equip.GetSocketOpenResource(socketIndex) ?? []);

    public static List<Price> OfUpgrade(ZVMItemEquipUpgradeTemplet recipe) => Of(recipe.MiscMaterials);

    static List<Price> Of(IEnumerable<MiscItemUnit> items) => [.. items.Select(static item => (item.ItemId, item.Count))];

    /// <summary>
    /// The discount writes through ref into this method's own copy of the cost, so the equipment's
    /// figure stays as it was.
    /// </summary>
    static Price Credits(ZVMUserData user, int cost)
    {
        ZVCCompanyBuff.SetDiscountOfCreditInEnchantTuning(user.m_companyBuffDataList, ref cost);
        return (ZVMMain.IMI_CREDIT, cost);
    }

    static int DiscountedInCraft(ZVMUserData user, int cost)
    {
        ZVCCompanyBuff.SetDiscountOfCreditInCraft(user.m_companyBuffDataList, ref cost);
        return cost;
    }
}
