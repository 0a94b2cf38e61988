-- The shop's pages that come and go with events.
local QUARTZ, FESTIVAL_TOKEN = 101, 601

local function tab(type, name, icon, display, resource)
    return {
        m_TabID = type,
        m_TabSubIndex = 0,
        m_TabName = "SI_SHOP_TAB_" .. name,
        m_TopBannerText = "SI_SHOP_TAB_" .. name .. "_NOTE",
        m_TabImageSelect = "kit@ICON_" .. icon,
        m_ShopDisplay = display,
        m_DateStrID = "INTERVAL_THIS_MONTH",
        m_TagImage = "EVENT",
        m_ResourceTypeID_1 = resource,
    }
end

m_ShopTabTable = {
    tab("TAB_EVENT", "FESTIVAL", "FLAME", "Item_Extend", FESTIVAL_TOKEN),
    tab("TAB_EVENT_PACKAGE", "PARADE", "GIFT", "Custom", QUARTZ),
}
