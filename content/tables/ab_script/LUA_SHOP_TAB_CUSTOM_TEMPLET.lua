-- The pages of the tabs that are arranged by hand: a layout, and a product for each of its slots.
SHOP_TAB_CUSTOM_TEMPLET = {
    {
        m_TabID = "TAB_EVENT_PACKAGE",
        m_TabSubIndex = 0,
        m_OrderList = 1,
        m_UsePrefabName = "ab_ui_zvm_ui_shop_offers@PARADE",
        m_UseProductID = { 9101, 9102, 9103 },
    },
}
