-- The front page's carousel. A banner with a product sells it, and goes when it is bought; any other leads to its tab.
local function banner(index, layout, tab, subIndex, product, interval)
    return {
        IDX = index,
        m_Enable = true,
        m_ShopHome_BannerPrefab = "ab_ui_zvm_ui_shop_offers@BANNER_" .. layout,
        m_TabID = tab,
        m_TabSubIndex = subIndex,
        m_ProductID = product,
        m_DateStrID = interval or "INTERVAL_PERMANENT",
    }
end

SHOP_BANNER_TEMPLET = {
    banner(1, "ROOM_404", "TAB_PACKAGE", 1, 2004),
    banner(2, "FIRST_HIRES", "TAB_PACKAGE", 1, 2003),
    banner(3, "RAINCOAT", "TAB_SKIN", 0),
    banner(4, "FESTIVAL", "TAB_EVENT_PACKAGE", 0, nil, "INTERVAL_THIS_MONTH"),
}
