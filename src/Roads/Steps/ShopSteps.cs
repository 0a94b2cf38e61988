namespace Veltrane.Roads;

public static class ShopSteps
{
    [Step("confirms the purchase of a product without the way to it")]
    public static void Buy(this Road road, int product, int count)
    {
        ZVCShopManager.TryProductBuy(product, count);
        road.Frame();
    }
}
