-- The department of the tabs that come and go with events.
SHOP_CATEGORY_TEMPLET = {
    {
        m_ShopTabCategory = "SEASON",
        m_TabCategoryName = "SI_SHOP_CATEGORY_SEASON",
        m_OrderList = 4,
        m_ThumbnailImg = "CATEGORY_SEASON",
        m_UseTabID = { "TAB_EVENT", "TAB_EVENT_PACKAGE" },
    },
}
