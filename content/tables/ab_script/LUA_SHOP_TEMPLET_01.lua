-- The shop's standing products, by the tabs of LUA_SHOP_TAB_TEMPLET_01.
local MONEY = 0
local CREDIT, ZERODUZE, INFORMATION, PVP_POINT, QUARTZ, CONTRACT_POINT = 1, 2, 3, 5, 101, 401

m_ShopTable = {}

-- Rows are { id, name, gives = { item, count }, costs = { item, count }, limit = { count, until when } } and any other columns.
-- The name of an item, ITEM_CREDIT, takes that item's texts; any other, SHOP_LEVEL_UP, has SI_SHOP_LEVEL_UP_NAME and _DESC.
local function shelf(tab, subIndex, rows)
    for order, row in ipairs(rows) do
        local limit = row.limit or {}
        local product = {
            m_ProductID = row[1],
            m_TabID = tab,
            m_TabSubIndex = subIndex,
            m_OrderList = order,
            m_bEnabled = true,
            m_ItemName = "SI_" .. row[2] .. "_NAME",
            m_Item_Desc = "SI_" .. row[2] .. "_DESC",
            m_Item_Desc_Popup = "SI_" .. row[2] .. "_DESC",
            m_ItemType = "RT_MISC",
            m_ItemID = row.gives[1],
            m_FreeValue = row.gives[2],
            m_PriceItemID = row.costs[1],
            m_Price = row.costs[2],
            m_QuantityLimit = limit[1],
            m_QuantityLimitCond = limit[2],
        }
        if product.m_PriceItemID == MONEY then
            product.m_MailTitle, product.m_MailDesc = "SI_SHOP_MAIL_TITLE", "SI_SHOP_MAIL_DESC"
            product.m_refundMedalCount = product.m_Price // 100
        end
        for column, value in pairs(row) do
            if type(column) == "string" and column:sub(1, 2) == "m_" then product[column] = value end
        end
        table.insert(m_ShopTable, product)
    end
end

shelf("TAB_CASH", 0, {
    { 1001, "ITEM_QUARTZ", gives = { QUARTZ, 0 }, m_PaidValue = 600, costs = { MONEY, 499 } },
    { 1002, "ITEM_QUARTZ", gives = { QUARTZ, 400 }, m_PaidValue = 2400, costs = { MONEY, 1999 }, m_TagImage = "POPULAR" },
})

shelf("TAB_PACKAGE", 0, {
    { 2001, "SHOP_LEVEL_UP", gives = { CREDIT, 100000 }, costs = { QUARTZ, 900 }, limit = { 1, "FIXED" },
        m_PurchaseEventType = "LEVELUP_PACKAGE", m_PurchaseEventValue = 1, m_ProfitRate = 400 },
    { 2002, "SHOP_LONG_NIGHTS", gives = { ZERODUZE, 1000 }, costs = { QUARTZ, 600 }, limit = { 1, "FIXED" },
        m_PurchaseEventType = "CONSUMER_PACKAGE", m_PurchaseEventValue = 1, m_ProfitRate = 300 },
    { 2003, "SHOP_WELCOME", gives = { 1001, 10 }, costs = { QUARTZ, 500 }, limit = { 1, "FIXED" }, m_NewbieDate = 14, m_TagImage = "BEST" },
})

shelf("TAB_PACKAGE", 1, {
    { 2101, "ITEM_OWN_CHOICE_CRATE", gives = { 2101, 1 }, costs = { QUARTZ, 300 }, limit = { 2, "MONTH" } },
})

shelf("TAB_RESOURCE", 0, {
    { 3001, "ITEM_SUPPLY_CRATE", gives = { 2001, 1 }, costs = { CREDIT, 0 }, limit = { 1, "DAY" }, m_Reddot = "REDDOT_PURCHASED" },
    { 3002, "ITEM_ZERODUZE", gives = { ZERODUZE, 600 }, costs = { QUARTZ, 30 }, limit = { 10, "DAY" },
        m_PurchaseEventType = "INCREACE_PRICE_PER_PURCHASE_COUNT" },
    { 3131, "ITEM_LATE_DINNER", gives = { 1032, 10 }, costs = { CREDIT, 24000 }, limit = { 3, "WEEK_MON" } },
    { 3132, "ITEM_ROOFTOP_PARTY", gives = { 1033, 5 }, costs = { QUARTZ, 80 } },
    { 3133, "ITEM_TRAINING_DATA", gives = { 1018, 20 }, costs = { INFORMATION, 100 } },
    { 3134, "ITEM_ADVANCED_TRAINING_DATA", gives = { 1019, 5 }, costs = { INFORMATION, 100 } },
    { 3171, "ITEM_SHIP_DOC", gives = { 1015, 1 }, costs = { INFORMATION, 300 }, limit = { 3, "WEEK_MON" } },
    { 3172, "ITEM_HULL_PLATE", gives = { 1071, 50 }, costs = { CREDIT, 60000 }, limit = { 5, "WEEK_MON" } },
    { 3173, "ITEM_LAMP_ENGINE", gives = { 1072, 20 }, costs = { CREDIT, 80000 }, limit = { 3, "WEEK_MON" } },
    { 3174, "ITEM_FOG_CHART", gives = { 1073, 2 }, costs = { INFORMATION, 200 }, limit = { 3, "WEEK_MON" } },
    { 3003, "ITEM_CREDIT", gives = { CREDIT, 50000 }, costs = { QUARTZ, 60 } },
    { 3004, "ITEM_INFORMATION", gives = { INFORMATION, 200 }, costs = { QUARTZ, 80 },
        m_DiscountRate = 25, m_DiscountDateStrID = "INTERVAL_THIS_WEEK" },
    { 3151, "ITEM_INSTANT_CRAFT", gives = { 1012, 5 }, costs = { QUARTZ, 40 } },
    { 3152, "MOLD_KEEPSAKE", m_ItemType = "RT_MOLD", gives = { 70201, 1 }, costs = { CREDIT, 150000 }, limit = { 1, "WEEK_MON" } },
    { 3153, "MOLD_RELIC", m_ItemType = "RT_MOLD", gives = { 70301, 1 }, costs = { QUARTZ, 600 }, limit = { 1, "MONTH" } },
    { 40121, "ITEM_DAILY_TICKET_A", gives = { 15, 1 }, costs = { QUARTZ, 50 }, limit = { 2, "DAY" } },
    { 40122, "ITEM_DAILY_TICKET_B", gives = { 16, 1 }, costs = { QUARTZ, 50 }, limit = { 2, "DAY" } },
    { 40123, "ITEM_DAILY_TICKET_C", gives = { 17, 1 }, costs = { QUARTZ, 50 }, limit = { 2, "DAY" } },
    { 3054, "ITEM_REQUISITION", gives = { 2204, 1 }, costs = { CREDIT, 8000 }, limit = { 5, "DAY" } },
    { 3056, "ITEM_TOOLBOX", gives = { 2003, 1 }, costs = { QUARTZ, 150 }, limit = { 2, "WEEK_MON" } },
    { 3053, "ITEM_ARMOURY_KEY", gives = { 2203, 1 }, costs = { QUARTZ, 900 }, limit = { 2, "MONTH" } },
    { 3052, "ITEM_SHIP_CATALOGUE", gives = { 2202, 1 }, costs = { QUARTZ, 1500 }, limit = { 1, "MONTH" } },
})

shelf("TAB_RESOURCE", 1, {
    { 3101, "ITEM_CANNED_COFFEE", gives = { 1031, 20 }, costs = { CREDIT, 10000 }, limit = { 1, "WEEK_MON" } },
    { 3102, "ITEM_TUNING_KIT", gives = { 1013, 3 }, costs = { CREDIT, 30000 }, limit = { 1, "WEEK_MON" } },
})

shelf("TAB_HR", 0, {
    { 4001, "ITEM_CONTRACT_DOC", gives = { 1001, 1 }, costs = { QUARTZ, 150 } },
    { 4002, "ITEM_REFERENCE_LETTER", gives = { 1091, 1 }, costs = { CONTRACT_POINT, 400 }, limit = { 2, "MONTH" } },
    { 4061, "ITEM_PERMANENT_CONTRACT", gives = { 1024, 1 }, costs = { QUARTZ, 900 } },
    { 4062, "ITEM_PIECE_TOBIN", gives = { 11003, 5 }, costs = { INFORMATION, 60 }, limit = { 2, "WEEK_MON" } },
    { 4063, "ITEM_PIECE_BRASS_FOUR", gives = { 11010, 5 }, costs = { INFORMATION, 150 }, limit = { 2, "WEEK_MON" } },
    { 4064, "ITEM_PIECE_SUNA", gives = { 11006, 5 }, costs = { INFORMATION, 300 }, limit = { 2, "WEEK_MON" } },
    { 4004, "ITEM_CLASSIFIED_CONTRACT", gives = { 1034, 5 }, costs = { QUARTZ, 750 }, limit = { 1, "WEEK" } },
    { 4003, "UNIT_SUNA", m_ItemType = "RT_UNIT", gives = { 1006, 1 }, costs = { CONTRACT_POINT, 300 }, limit = { 1, "MONTH" } },
    { 4051, "ITEM_SHORTLIST", gives = { 2201, 1 }, costs = { QUARTZ, 3000 }, limit = { 1, "MONTH" } },
    { 4052, "ITEM_SWITCHBOARD_PASS", gives = { 2205, 1 }, costs = { QUARTZ, 1200 }, limit = { 1, "MONTH" } },
})

shelf("TAB_SKIN", 0, {
    { 5001, "SHOP_RAINCOAT", m_ItemType = "RT_SKIN", gives = { 100101, 1 }, costs = { QUARTZ, 800 }, limit = { 1, "FIXED" } },
})

-- The tab starts the counts again.
shelf("TAB_PVP", 0, {
    { 6001, "ITEM_CREDIT", gives = { CREDIT, 30000 }, costs = { PVP_POINT, 100 }, limit = { 2 }, m_ChainIndex = 1 },
    { 6002, "ITEM_ARMOURY_CRATE", gives = { 2002, 1 }, costs = { PVP_POINT, 300 }, limit = { 2 }, m_ChainIndex = 2 },
    { 6003, "ITEM_SET_KIT", gives = { 1035, 1 }, costs = { PVP_POINT, 500 }, m_ChainIndex = 3 },
})
