/*
 * Keeps the shop's departments in the shared templet container, keyed by the number of their
 * category. Load empties the container and fills it from two scripts, Find turns a category into
 * that key, and HasTab asks a department about a tab.
 */
namespace Veltrane.Client;

/// <summary>One of the shop's departments, and the tabs that belong to it.</summary>
public sealed class ZVCShopCategoryTemplet : IZVMTemplet
{
    public ZVCShopManager.ShopTabCategory m_eCategory;
    public string m_TabCategoryName = "";
    public int m_OrderList;
    public string m_ThumbnailImg = "";
    public List<string> m_UseTabID = [];
    public HashSet<int> m_UnusedResourceID = [];

    public int Key => (int)m_eCategory;

    public static ZVCShopCategoryTemplet? Find(ZVCShopManager.ShopTabCategory category) =>
        ZVMTempletContainer<ZVCShopCategoryTemplet>.Find((int)category);

    public static void Load()
    {
        // Emptied first, so that a second Load starts from nothing and doesn't meet the rows of
        // the first.
        ZVMTempletContainer<ZVCShopCategoryTemplet>.Drop();
        ZVMTempletLoader.Load(
            TableFiles.Scripts,
            "SHOP_CATEGORY_TEMPLET",
            LoadFromLUA,
            "LUA_SHOP_CATEGORY_TEMPLET_01",
            "LUA_SHOP_CATEGORY_TEMPLET_02"
        );
    }

    public bool HasTab(string? tabType) => tabType is not null && m_UseTabID.Contains(tabType);

    static ZVCShopCategoryTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVCShopCategoryTemplet();
        // Read outside the chain below, so a department without unused resources still counts as
        // whole.
        lua.GetData("m_UnusedResourceID", row.m_UnusedResourceID);
        var isWhole =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("m_ShopTabCategory", out row.m_eCategory)
            && lua.GetData("m_TabCategoryName", ref row.m_TabCategoryName)
            && lua.GetData("m_OrderList", ref row.m_OrderList)
            && lua.GetData("m_ThumbnailImg", ref row.m_ThumbnailImg)
            && lua.GetData("m_UseTabID", row.m_UseTabID);
        return isWhole ? row : null;
    }
}
