-- The shop's departments, and the types of tabs in each.
local function category(order, name, tabs)
    return {
        m_ShopTabCategory = name,
        m_TabCategoryName = "SI_SHOP_CATEGORY_" .. name,
        m_OrderList = order,
        m_ThumbnailImg = "CATEGORY_" .. name,
        m_UseTabID = tabs,
    }
end

SHOP_CATEGORY_TEMPLET = {
    category(1, "PACKAGE", { "TAB_MAIN", "TAB_PACKAGE", "TAB_RESOURCE", "TAB_HR", "TAB_SUPPLY", "TAB_CASH" }),
    category(2, "SKIN", { "TAB_SKIN", "TAB_INTERIOR", "TAB_FUNCTION" }),
    category(3, "EXCHANGE", { "TAB_EXCHANGE_TASK_PLANET", "TAB_EXCHANGE_REMOVE_CARD", "TAB_EXCHANGE_OFFICE", "TAB_PVP", "TAB_SEASON_FIERCE_POINT", "TAB_EXCHANGE_RAID_COIN", "TAB_EXCHANGE_DIVE_CORE", "TAB_EXCHANGE_GUILD_COIN", "TAB_EXCHANGE_SHADOW_COIN" }),
}
