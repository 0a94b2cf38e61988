/*
 * Reads one banner row of the shop's main tab and checks it against the product and tab tables.
 * LoadFromLUA builds the row, and drops it when a required value is missing. Validate looks up
 * ShopTabTemplet and ShopItemTemplet, so both have to be loaded before it runs.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Client;

/// <summary>A picture on the shop's main tab, which leads to a tab or a product.</summary>
public sealed class ZVCShopBannerTemplet : IZVMTemplet
{
    public int IDX;
    public bool m_Enable;
    public string m_ShopHome_BannerImage = "";
    public string m_ShopHome_BannerPrefab = "";
    public string m_TabID = "";
    public int m_TabSubIndex;
    public string m_DateStrID = "";
    public int m_ProductID;
    public SHOP_RECOMMEND_COND m_DisplayCond;
    public string m_DisplayCondValue = "";
    public string m_OpenTag = "";

    public int Key => IDX;
    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVCShopBannerTemplet? Find(int idx) => ZVMTempletContainer<ZVCShopBannerTemplet>.Find(idx);

    public static ZVCShopBannerTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVCShopBannerTemplet
        {
            m_ShopHome_BannerImage = lua.GetText("m_ShopHome_BannerImage"),
            m_ShopHome_BannerPrefab = lua.GetText("m_ShopHome_BannerPrefab"),
            m_DateStrID = lua.GetText("m_DateStrID"),
            m_ProductID = lua.GetInt32("m_ProductID", 0),
            m_DisplayCond = lua.GetEnum("m_DisplayCond", SHOP_RECOMMEND_COND.NONE),
            m_DisplayCondValue = lua.GetText("m_DisplayCondValue"),
            m_OpenTag = lua.GetText("m_OpenTag"),
        };
        // The version check comes first and ends the chain at once when it fails. The last test
        // adds the two text lengths, so a picture or a layout alone is enough, and a row with
        // neither is left out.
        var isWhole =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("IDX", ref row.IDX)
            && lua.GetData("m_Enable", ref row.m_Enable)
            && lua.GetData("m_TabID", ref row.m_TabID)
            && lua.GetData("m_TabSubIndex", ref row.m_TabSubIndex)
            && row.m_ShopHome_BannerImage.Length + row.m_ShopHome_BannerPrefab.Length > 0;
        return isWhole ? row : null;
    }

    /// <summary>The interval is not checked: the server tells the intervals only at sign-in.</summary>
    public void Validate()
    {
        var (tab, product) = ($"tabId:{m_TabID} subIndex:{m_TabSubIndex}", ShopItemTemplet.Find(m_ProductID));
        Require(
            ShopTabTemplet.Find(m_TabID, m_TabSubIndex) is not null,
            $"[BannerTemplet] tabID / subIndex 에 해당하는 ShopTabTemplet 이 없음. {tab}"
        );
        // An ID below 1 means that the banner leads to no product; only a higher one has to be
        // found.
        Require(m_ProductID < 1 || product is not null, $"[BannerTemplet] m_ProductID 에 해당하는 상품이 없음. m_ProductID :{m_ProductID}");
        // A banner for a product has to name that product's own tab and sub-index: tab A with 1
        // fails for a product in tab A with 2.
        Require(
            product is null || (product.m_TabID, product.m_TabSubIndex) == (m_TabID, m_TabSubIndex),
            $"[BannerTemplet] 상품의 탭 정보와 일치하지 않음. m_ProductID :{m_ProductID} {tab}"
        );
    }
}
