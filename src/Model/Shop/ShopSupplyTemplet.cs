/*
 * Holds the rows of the supply table and turns them into entries for a player's shelf. Reading
 * Values loads the table if the container is still empty, and ToEntry then makes an entry from a
 * row and a discount chosen by the caller.
 */
namespace Veltrane.Model;

/// <summary>Something that the server may put on a player's supply shelf.</summary>
public sealed record ShopSupplyTemplet(int Key, ZVM_REWARD_TYPE ItemType, int ItemID, int Count, int PriceItemID, int Price) : IZVMTemplet
{
    /// <summary>The table is read on first use.</summary>
    public static IEnumerable<ShopSupplyTemplet> Values
    {
        get
        {
            LoadOnce();
            return ZVMTempletContainer<ShopSupplyTemplet>.Values;
        }
    }

    public static void LoadOnce()
    {
        // The filled container is the only sign that the table was read, so later calls cost just
        // this test.
        if (!ZVMTempletContainer<ShopSupplyTemplet>.HasValue)
        {
            TableFiles.Rows(LoadFromLUA, "LUA_SHOP_SUPPLY_TEMPLET", "SHOP_SUPPLY_TEMPLET");
        }
    }

    /// <summary>
    /// The price goes out without the discount applied: Price 100 with a ratio of 20 gives price
    /// 100 and discountRatio 20.
    /// </summary>
    public ZVMShopRandomListData ToEntry(int discountRatio) =>
        new()
        {
            itemType = ItemType,
            itemId = ItemID,
            itemCount = Count,
            priceItemId = PriceItemID,
            price = Price,
            discountRatio = discountRatio,
        };

    public void Validate() =>
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(ItemType, ItemID),
            $"[ShopSupplyTemplet:{Key}] no such {ItemType}: {ItemID}"
        );

    /// <summary>
    /// The arguments follow the order of the record's parameters. Five of the six are int, so two
    /// swapped lines would still compile.
    /// </summary>
    static ShopSupplyTemplet LoadFromLUA(ZVMLua lua) =>
        new(
            lua.GetInt32("IDX"),
            lua.GetEnum<ZVM_REWARD_TYPE>("m_ItemType"),
            lua.GetInt32("m_ItemID"),
            lua.GetInt32("m_Count"),
            lua.GetInt32("m_PriceItemID"),
            lua.GetInt32("m_Price")
        );
}
