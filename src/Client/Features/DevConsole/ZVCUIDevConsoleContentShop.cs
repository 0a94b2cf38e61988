/*
 * Lists the product templets each time the page is activated, with price and count taken from the
 * user's shop data.
 */
namespace Veltrane.Client;

/// <summary>Every product with its price, and how often the player has bought it.</summary>
public sealed class ZVCUIDevConsoleContentShop : ZVCUIDevConsoleContentBase2
{
    public DevConsoleLines m_Lines = null!;

    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.SHOP, "Shop");

    protected override void OnActivated()
    {
        // Without a user, empty shop data stands in, so the products can still be listed.
        var shop = ZVCScenManager.CurrentUserData()?.m_ShopData ?? new();
        m_Lines.Show([
            .. ZVMTempletContainer<ShopItemTemplet>.Values.Select(product =>
                $"{product.m_ProductID}   {product.GetItemName()}   "
                + $"<color=muted>costs {shop.GetRealPrice(product):N0}, bought {shop.GetPurchasedCount(product)}</color>"
            ),
        ]);
    }
}
