namespace Veltrane.Client;

/// <summary>Prices in items, as the growth panels show them and miss them.</summary>
static class GrowthCosts
{
    /// <summary>Slots beyond the prices are hidden.</summary>
    public static void Show(List<ZVCUIItemCostSlot> slots, IReadOnlyList<(int ItemID, int Count)> prices)
    {
        foreach (var (place, slot) in slots.Index())
        {
            slot.Object.SetActive(place < prices.Count);
            if (place < prices.Count)
            {
                slot.SetData(prices[place].ItemID, prices[place].Count, Holdings.Count(prices[place].ItemID));
            }
        }
    }

    /// <summary>For the price inside a button.</summary>
    public static void ShowCredits(Label label, long credits)
    {
        label.Text = $"{credits:N0}";
        label.Color = credits > Holdings.Count(ZVMMain.IMI_CREDIT) ? Palette.Harm : Palette.Text;
    }

    /// <summary>Tells the player where to get the first item of which there are too few.</summary>
    public static void OfferMissing(params IEnumerable<(int ItemID, int Count)> prices)
    {
        if (prices.FirstOrDefault(static price => Holdings.Count(price.ItemID) < price.Count) is { Count: > 0 } missing)
        {
            ZVCShopManager.OpenItemLackPopup(missing.ItemID, missing.Count);
        }
    }
}
