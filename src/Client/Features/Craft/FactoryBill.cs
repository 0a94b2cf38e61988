using static Veltrane.Client.ZVC_SCEN_BASE;
using Price = (int ItemId, long Count);

namespace Veltrane.Client;

/// <summary>Shows what a work of the factory costs, and tells whether the player has it.</summary>
static class FactoryBill
{
    /// <param name="work">Credits get the mark of a discount that there is on this work.</param>
    public static void Show(List<ZVCUIItemCostSlot> slots, List<Price> prices, eUIOpenReserve work = eUIOpenReserve.Nothing)
    {
        foreach (var (i, slot) in slots.Index())
        {
            slot.Object.SetActive(i < prices.Count);
            if (i < prices.Count)
            {
                var (itemID, count) = prices[i];
                var isReduced = itemID == ZVMMain.IMI_CREDIT && ZVCUIBaseSceneMenu.IsEventEnabled(work);
                slot.SetData(itemID, (int)count, Holdings.Count(itemID), bShowEvent: isReduced);
            }
        }
    }

    public static bool CanPay(List<Price> prices) => prices.TrueForAll(IsHeld);

    /// <summary>Where something lacks, the player is told how to get it.</summary>
    public static bool Check(List<Price> prices)
    {
        if (prices.FindIndex(static price => !IsHeld(price)) is >= 0 and var lacking)
        {
            ZVCShopManager.OpenItemLackPopup(prices[lacking].ItemId, (int)prices[lacking].Count);
            return false;
        }

        return true;
    }

    static bool IsHeld(Price price) => Holdings.Count(price.ItemId) >= price.Count;
}
