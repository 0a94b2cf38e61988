namespace Veltrane.Client;

/// <summary>What the client knows of the shop.</summary>
public static partial class ZVCShopManager
{
    const int Unlimited = -1;

    /// <summary>How often the player can still buy it; -1 for as often as he likes, 0 also for what is not sold.</summary>
    public static int GetBuyCountLeft(int ProductID)
    {
        if (ShopItemTemplet.Find(ProductID) is not { } product)
        {
            return 0;
        }

        if (product.resetType == SHOP_RESET_TYPE.Unlimited)
        {
            return Unlimited;
        }

        return
            ZVCScenManager.CurrentUserData()?.m_ShopData.histories.GetValueOrDefault(ProductID) is not { } history
            || IsCountedAnew(product, history)
            ? product.m_QuantityLimit
            : product.m_QuantityLimit - history.purchaseCount;
    }

    static bool IsCountedAnew(ShopItemTemplet product, ZVMShopPurchaseHistory history) =>
        product.IsCountResetType() && ZVCSynchronizedTime.IsFinished(history.nextResetDate);
}
