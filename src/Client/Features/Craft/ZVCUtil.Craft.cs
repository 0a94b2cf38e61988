/*
 * Finds how many crafts of one mold the inventory can pay for, by trying the largest allowed count
 * and stepping down until no price exceeds the stock.
 */
namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>How many pieces the mold can make in one go now, at the prices that the server takes.</summary>
    public static int GetEquipCreatableCount(ZVMMoldItemData? cZVMMoldItemData, ZVMInventoryData? cZVMInventoryData)
    {
        if (
            cZVMMoldItemData is null
            || cZVMInventoryData is null
            || ZVCScenManager.CurrentUserData() is not { } user
            || ZVMItemManager.GetItemMoldTempletByID(cZVMMoldItemData.m_MoldID) is not { } templet
        )
        {
            return 0;
        }

        var most = ZVMConst.Craft.MAX_CRAFT_START_COUNT;
        // A mold that is not permanent is also bound by its own count: with 3 left and a limit of
        // 10 the search starts at 3. The minimum is taken before the cast, so a huge count cannot
        // overflow.
        var count = templet.m_bPermanent ? most : (int)Math.Min(most, cZVMMoldItemData.m_Count);
        while (
            count > 0
            && FactoryPrices.OfCraft(user, templet, count).Exists(price => cZVMInventoryData.GetCountMiscItem(price.ItemId) < price.Count)
        )
        {
            count--;
        }

        return count;
    }
}
