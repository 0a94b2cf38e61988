/*
 * Describes which products a front page advertises, to which users and in what order. LoadOnce
 * fills the container through LoadFromLUA, CheckCondition tests a row against the user's inventory
 * or payments, and the two comparisons sort rows through Rank. Rank reads the price from Product,
 * so the product table has to be loaded and hold m_PackageID.
 */
namespace Veltrane.Client;

/// <summary>A product that a front page advertises, and to whom.</summary>
public sealed class ZVCShopFeaturedTemplet : IZVMTemplet
{
    public int m_PackageID;
    public string m_PackageGroupID = "";
    public int m_OrderList;
    public DisplayCond m_DisplayCond;

    /// <summary>An item, or an amount of money.</summary>
    public int m_DisplayCondValue1;
    public int m_DisplayCondValue2;
    public string m_FeaturedImage = "";
    public bool m_ReddotRequired;

    public enum DisplayCond
    {
        None,
        HAVE_ITEM_UNDER,
        PAID_AMOUNT_UNDER,
        PAID_AMOUNT_OVER,
    }

    public int Key => m_PackageID;
    public ShopItemTemplet? Product => ShopItemTemplet.Find(m_PackageID);

    /// <summary>A data update empties the container, so the rows follow it.</summary>
    public static void LoadOnce()
    {
        if (!ZVMTempletContainer<ZVCShopFeaturedTemplet>.HasValue)
        {
            TableFiles.Rows(LoadFromLUA, "LUA_SHOP_FEATURED_TEMPLET", "SHOP_FEATURED_TEMPLET");
        }
    }

    /// <summary>
    /// Only the price is turned round: with -1, prices 50 and 100 become -50 and -100, so 100 comes
    /// first. m_OrderList and the kind of price still sort upwards.
    /// </summary>
    public static int CompareHighPriceFirst(ZVCShopFeaturedTemplet lhs, ZVCShopFeaturedTemplet rhs) => lhs.Rank(-1).CompareTo(rhs.Rank(-1));

    public static int CompareLowPriceFirst(ZVCShopFeaturedTemplet lhs, ZVCShopFeaturedTemplet rhs) => lhs.Rank(1).CompareTo(rhs.Rank(1));

    /// <summary>
    /// Ranks what the price is paid in. Items not named here share 3, and Rank then splits them by
    /// item ID.
    /// </summary>
    public static int GetPriceItemOrder(int itemID) =>
        itemID switch
        {
            0 => 0,
            ZVMMain.IMI_PACKAGE_MEDAL => 1,
            ZVMMain.IMI_QUARTZ => 2,
            _ => 3,
        };

    /// <summary>
    /// The two payment conditions meet at m_DisplayCondValue1 without overlap: with 1000, a total
    /// of 999 meets UNDER and 1000 meets OVER. HAVE_ITEM_UNDER takes the item from the first value
    /// and the limit from the second.
    /// </summary>
    public bool CheckCondition(ZVMUserData userData) =>
        m_DisplayCond switch
        {
            DisplayCond.HAVE_ITEM_UNDER => userData.m_InventoryData.GetCountMiscItem(m_DisplayCondValue1) < m_DisplayCondValue2,
            DisplayCond.PAID_AMOUNT_UNDER => userData.m_ShopData.totalPaidAmount < m_DisplayCondValue1,
            DisplayCond.PAID_AMOUNT_OVER => userData.m_ShopData.totalPaidAmount >= m_DisplayCondValue1,
            _ => true,
        };

    static ZVCShopFeaturedTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVCShopFeaturedTemplet
        {
            m_DisplayCond = lua.GetEnum("m_DisplayCond", DisplayCond.None),
            m_DisplayCondValue2 = lua.GetInt32("m_DisplayCondValue2", 0),
            m_FeaturedImage = lua.GetText("m_FeaturedImage"),
            m_ReddotRequired = lua.GetBoolean("m_ReddotRequired", false),
        };
        // A row with a condition must bring its first value; without a condition the value isn't
        // read and stays 0.
        var isWhole =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("m_PackageID", ref row.m_PackageID)
            && lua.GetData("m_PackageGroupID", ref row.m_PackageGroupID)
            && lua.GetData("m_OrderList", ref row.m_OrderList)
            && (row.m_DisplayCond == DisplayCond.None || lua.GetData("m_DisplayCondValue1", ref row.m_DisplayCondValue1));
        return isWhole ? row : null;
    }

    (int, int, int, int) Rank(int priceSign) =>
        (m_OrderList, GetPriceItemOrder(Product!.m_PriceItemID), Product.m_PriceItemID, priceSign * Product.m_Price);
}
