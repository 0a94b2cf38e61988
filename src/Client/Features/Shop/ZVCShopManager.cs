namespace Veltrane.Client;

/// <summary>What the client knows of the shop.</summary>
public static partial class ZVCShopManager
{
    /// <summary>How often the player can still buy it; -1 for as often as he likes, 0 also for what is not sold.</summary>
    public static int GetBuyCountLeft(int ProductID) =>
        ShopItemTemplet.Find(ProductID)?.GetBuyCountLeft(ZVCScenManager.CurrentUserData()) ?? 0;
}
