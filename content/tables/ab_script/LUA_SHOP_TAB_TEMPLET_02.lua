-- The shop's pages that come and go with events.
local FESTIVAL_TOKEN = 601

m_ShopTabTable = {
    {
        m_TabID = "TAB_EVENT",
        m_TabSubIndex = 0,
        m_TabName = "SI_SHOP_TAB_FESTIVAL",
        m_ShopDisplay = "Item",
        m_DateStrID = "INTERVAL_THIS_MONTH",
        m_TagImage = "EVENT",
        m_ResourceTypeID_1 = FESTIVAL_TOKEN,
    },
}
