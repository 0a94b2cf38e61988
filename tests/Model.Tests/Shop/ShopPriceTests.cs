/*
 * Checks what GetRealPrice asks under a percentage discount and under a price that climbs with the
 * number already bought, with a fresh shop for every case.
 */
namespace Veltrane.Model.Tests;

public sealed class ShopPriceTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMShopData shop = new();

    public void Dispose() => tables.Dispose();

    [Theory]
    [InlineData(15f, 1, 85)]
    [InlineData(33.3f, 2, 134)]
    [InlineData(0f, 3, 300)]
    public void A_discount_is_cut_to_whole_numbers(float rate, int count, int price)
    {
        var product = new ShopItemTemplet { m_Price = 100, m_DiscountRate = rate };
        // The discount is cut, not the price: two at 33.3 percent off cost 134, where cutting the
        // total of 133.4 would give 133.
        Assert.Equal(price, shop.GetRealPrice(product, count));

        product.discountIntervalId = "NOT_RUNNING";
        Assert.Equal(100 * count, shop.GetRealPrice(product, count));
    }

    // The third and fourth purchase cost three and four times the price, and after the reset it starts again.
    [Theory]
    [InlineData(1, 70)]
    [InlineData(-1, 30)]
    public void Some_products_grow_dearer_with_each_purchase(int hoursToReset, int price)
    {
        var product = new ShopItemTemplet
        {
            m_ProductID = 1,
            m_Price = 10,
            m_PurchaseEventType = PURCHASE_EVENT_REWARD_TYPE.INCREACE_PRICE_PER_PURCHASE_COUNT,
            resetType = SHOP_RESET_TYPE.DAY,
        };
        // A reset time in the past makes the stored count void, so two pieces cost 10 + 20 instead
        // of 30 + 40.
        shop.histories.Add(1, new() { purchaseCount = 2, nextResetDate = SmallWorld.Now.AddHours(hoursToReset).Ticks });
        Assert.Equal(price, shop.GetRealPrice(product, 2));
    }
}
