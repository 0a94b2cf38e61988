/*
 * Calls shop functions and opens shop screens directly, without the menus that lead there. Each
 * step makes its call and then lets one frame pass, so that the client can react before the next
 * step.
 */
namespace Veltrane.Roads;

public static class ShopSteps
{
    [Step("confirms the purchase of a product without the way to it")]
    public static void Buy(this Road road, int product, int count)
    {
        ZVCShopManager.TryProductBuy(product, count);
        road.Frame();
    }

    [Step("announces a product as one that has just come into stock")]
    public static void Announce(this Road road, int product)
    {
        ZVCPopupShopBannerNotice.Open(product, null);
        road.Frame();
    }

    [Step("opens the shop of a guild with one department of the tables: EXCHANGE")]
    public static void OpenSingleShop(this Road road, ZVCShopManager.ShopTabCategory category)
    {
        // The shop is found by its bundle and asset names; if there is none, the step fails here.
        ZVCUIShopSingle
            .GetInstance("ab_ui_zvm_ui_consortium_shop", "ZVM_UI_CONSORTIUM_SHOP")!
            .Open(category, ShopTabTemplet.NoneTabName, 0);
        road.Frame();
    }

    [Step("lets the player find that he has too little of an item")]
    public static void Lack(this Road road, int item)
    {
        // Asks for the largest possible int, so that the player's stock falls short whatever he
        // ordinarily owns.
        ZVCPopupItemLack.OpenAfterAdOffer(item, int.MaxValue);
        road.Frame();
    }
}
