-- The products of events, by the tabs of LUA_SHOP_TAB_TEMPLET_02.
local FESTIVAL_TOKEN = 601

local function prize(id, name, item, count, tokens, limit)
    return {
        m_ProductID = id,
        m_TabID = "TAB_EVENT",
        m_OrderList = id,
        m_bEnabled = true,
        m_ItemName = "SI_ITEM_" .. name .. "_NAME",
        m_Item_Desc_Popup = "SI_ITEM_" .. name .. "_DESC",
        m_ItemType = "RT_MISC",
        m_ItemID = item,
        m_FreeValue = count,
        m_PriceItemID = FESTIVAL_TOKEN,
        m_Price = tokens,
        m_QuantityLimit = limit,
        m_QuantityLimitCond = "MONTH",
        bPointExchangeSpecial = limit == 1,
    }
end

m_ShopTable = {
    prize(9001, "CLASSIFIED_CONTRACT", 1034, 3, 300, 1),
    prize(9002, "ROOFTOP_PARTY", 1033, 2, 40, 5),
    prize(9003, "CREDIT", 1, 10000, 10, 20),
}
