namespace Veltrane.Client;

/// <summary>The day at the bar, as the server last told it.</summary>
public static class ZVCEventBarManager
{
    public static int DailyCocktailItemID { get; set; }
    public static int RemainDeliveryLimitValue { get; set; }

    /// <summary>Who thanks the player for a delivery.</summary>
    public static int RewardPopupUnitID { get; set; }

    [DropsPlayer]
    public static void DoAfterLogout() => (DailyCocktailItemID, RemainDeliveryLimitValue, RewardPopupUnitID) = (0, 0, 0);
}
