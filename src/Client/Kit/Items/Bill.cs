using System.Numerics;

namespace Veltrane.Client;

/// <summary>Prices in items: shows them beside what the player has, and tells whether that is enough.</summary>
/// <remarks>Some tables count in 32 bits and some in 64; both kinds of price are taken as they are.</remarks>
public static class Bill
{
    /// <summary>Slots beyond the prices are hidden.</summary>
    /// <param name="areCreditsReduced">Credits get the mark of a discount.</param>
    public static void Show<T>(List<ZVCUIItemCostSlot> slots, IReadOnlyList<(int ItemID, T Count)> prices, bool areCreditsReduced = false)
        where T : IBinaryInteger<T>
    {
        foreach (var (slot, (itemID, count)) in slots.ShowFor(prices))
        {
            var isReduced = areCreditsReduced && itemID == ZVMMain.IMI_CREDIT;
            slot.SetData(itemID, int.CreateSaturating(count), Holdings.Count(itemID), bShowEvent: isReduced);
        }
    }

    /// <summary>For the price inside a button.</summary>
    public static void ShowPrice(Label label, long count, int itemID = ZVMMain.IMI_CREDIT) =>
        (label.Text, label.Color) = ($"{count:N0}", IsHeld((itemID, count)) ? Palette.Text : Palette.Harm);

    public static bool CanPay<T>(params IEnumerable<(int ItemID, T Count)> prices)
        where T : IBinaryInteger<T> => prices.All(IsHeld);

    /// <summary>Whether all can be paid. If not, the player is told where to get the first item of which there are too few.</summary>
    public static bool Check<T>(params IEnumerable<(int ItemID, T Count)> prices)
        where T : IBinaryInteger<T>
    {
        foreach (var price in prices)
        {
            if (!IsHeld(price))
            {
                ZVCShopManager.OpenItemLackPopup(price.ItemID, int.CreateSaturating(price.Count));
                return false;
            }
        }

        return true;
    }

    /// <summary>For a caller that knows already that something lacks.</summary>
    public static void OfferMissing<T>(params IEnumerable<(int ItemID, T Count)> prices)
        where T : IBinaryInteger<T> => Check(prices);

    static bool IsHeld<T>((int ItemID, T Count) price)
        where T : IBinaryInteger<T> => price.ItemID == 0 || Holdings.Count(price.ItemID) >= long.CreateSaturating(price.Count);
}
