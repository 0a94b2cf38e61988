-- The products of events, by the tabs of LUA_SHOP_TAB_TEMPLET_02.
local QUARTZ, FESTIVAL_TOKEN = 101, 601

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

-- Each float of the parade comes when the one before it has been bought.
local function float(step, name, quartz)
    local row = prize(9100 + step, name, 2410 + step, 1, quartz, 1)
    row.m_TabID, row.m_PriceItemID, row.m_CardImage, row.m_Item_Desc = "TAB_EVENT_PACKAGE", QUARTZ, name, row.m_Item_Desc_Popup
    if step > 1 then
        row.m_UnlockReqType, row.m_UnlockReqValue, row.m_UnlockReqStrID = "SURT_SHOP_BUY_ITEM_ALL", 9099 + step, "SI_SHOP_AFTER_PREVIOUS"
    end
    return row
end

-- Cheaper work in the workshop for three days.
local parts = prize(9010, "", 3, 1, 80, 2)
parts.m_ItemType, parts.m_ItemName, parts.m_Item_Desc_Popup = "RT_BUFF", "SI_COMPANY_BUFF_SPARE_PARTS_TITLE", "SI_SHOP_SPARE_PARTS_DESC"

m_ShopTable = {
    prize(9001, "CLASSIFIED_CONTRACT", 1034, 3, 300, 1),
    prize(9004, "NIGHT_CORE", 1064, 2, 200, 1),
    prize(9005, "SET_KIT", 1035, 1, 150, 1),
    prize(9002, "LATE_DINNER", 1032, 1, 20, 5),
    prize(9006, "CONTRACT_DOC", 1001, 1, 60, 10),
    prize(9007, "TRAINING_DATA", 1018, 5, 15, 40),
    prize(9008, "TUNING_KIT", 1013, 2, 20, 15),
    parts,
    prize(9009, "ZERODUZE", 2, 200, 10, 20),
    prize(9003, "CREDIT", 1, 2000, 10, 100),

    float(1, "FLOAT_PAPER", 0),
    float(2, "FLOAT_SILK", 150),
    float(3, "FLOAT_GOLD", 450),
}
