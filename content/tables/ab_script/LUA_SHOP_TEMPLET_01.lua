-- The shop's standing products, by the tabs of LUA_SHOP_TAB_TEMPLET_01.
local MONEY = 0
local CREDIT, ZERODUZE, INFORMATION, PVP_POINT, BUSINESS_CARD, GUILD_POINT, BOUNTY, QUARTZ, CONTRACT_POINT = 1, 2, 3, 5, 8, 21, 27, 101, 401
local DIVE_CORE, SHADOW_KEY, SHADOW_SHARD, RAID_COIN = 11, 19, 20, 28
local OFFERS = "ab_ui_zvm_ui_shop_offers@"

m_ShopTable = {}

-- Rows are { id, name, gives = { item, count }, costs = { item, count }, limit = { count, until when } } and any other columns.
-- A limit of WEEK_MON, or of another weekday, sells on that day only.
-- A picture is one of ab_ui_zvm_ui_shop_img; without one, a slot shows the icon of what it gives.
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
            m_CardImage = row.picture,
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

local ONCE = { 1, "FIXED" }

local function quartz(id, name, paid, free, cents, ribbon)
    return { id, "SHOP_" .. name, picture = name, gives = { QUARTZ, free }, m_PaidValue = paid, costs = { MONEY, cents }, m_TagImage = ribbon }
end

shelf("TAB_CASH", 0, {
    quartz(1001, "QUARTZ_HANDFUL", 600, 0, 499),
    quartz(1002, "QUARTZ_HEAP", 2400, 400, 1999, "POPULAR"),
})

shelf("TAB_PACKAGE", 1, {
    { 2003, "ITEM_FIRST_HIRES", picture = "FIRST_HIRES", gives = { 2401, 1 }, costs = { QUARTZ, 500 }, limit = ONCE,
        m_NewbieDate = 14, m_TagImage = "BEST", m_ProfitRate = 300 },
    { 2004, "ITEM_ROOM_404", picture = "ROOM_404", gives = { 2402, 1 }, costs = { QUARTZ, 1980 }, limit = ONCE },
    { 2005, "SHOP_NIGHT_PASS", picture = "NIGHT_PASS", gives = { ZERODUZE, 300 }, costs = { QUARTZ, 300 },
        m_PurchaseEventType = "SUBSCRIBE_30_DAYS", m_TagImage = "POPULAR" },
    { 2006, "ITEM_WORKBENCH", picture = "WORKBENCH", gives = { 2403, 1 }, costs = { QUARTZ, 240 }, limit = { 2, "WEEK" } },
    { 2007, "ITEM_NIGHT_SCHOOL", picture = "NIGHT_SCHOOL", gives = { 2404, 1 }, costs = { QUARTZ, 120 }, limit = { 2, "WEEK" } },
    { 2008, "ITEM_PROMOTION", picture = "PROMOTION", gives = { 2405, 1 }, costs = { QUARTZ, 400 }, limit = ONCE, m_ProfitRate = 250,
        m_UnlockReqType = "SURT_PLAYER_LEVEL", m_UnlockReqValue = 15, m_InstantProductLimit = 2880, m_TagImage = "TIME_LIMITED",
        m_bUnlockBanner = true, m_CardPrefab = OFFERS .. "PROMOTION" },
})

shelf("TAB_PACKAGE", 2, {
    { 2101, "ITEM_OWN_CHOICE_CRATE", picture = "OWN_CHOICE", gives = { 2101, 1 }, costs = { QUARTZ, 300 }, limit = { 2, "MONTH" } },
})

shelf("TAB_PACKAGE", 3, {
    { 2001, "SHOP_LEVEL_UP", gives = { CREDIT, 20000 }, costs = { QUARTZ, 900 }, limit = ONCE,
        m_PurchaseEventType = "LEVELUP_PACKAGE", m_PurchaseEventValue = 1, m_ProfitRate = 400, m_CardPrefab = OFFERS .. "LEVEL_UP" },
    { 2002, "SHOP_LONG_NIGHTS", gives = { ZERODUZE, 1000 }, costs = { QUARTZ, 600 }, limit = ONCE,
        m_PurchaseEventType = "CONSUMER_PACKAGE", m_PurchaseEventValue = 1, m_ProfitRate = 250, m_CardPrefab = OFFERS .. "LONG_NIGHTS" },
})

shelf("TAB_RESOURCE", 1, {
    { 3001, "ITEM_SUPPLY_CRATE", gives = { 2001, 1 }, costs = { CREDIT, 0 }, limit = { 1, "DAY" }, m_Reddot = "REDDOT_PURCHASED" },
    { 3002, "ITEM_ZERODUZE", gives = { ZERODUZE, 600 }, costs = { QUARTZ, 30 }, limit = { 10, "DAY" },
        m_PurchaseEventType = "INCREACE_PRICE_PER_PURCHASE_COUNT" },
    { 3003, "ITEM_CREDIT", gives = { CREDIT, 10000 }, costs = { QUARTZ, 60 } },
    { 3005, "ITEM_CREDIT", gives = { CREDIT, 60000 }, costs = { QUARTZ, 330 },
        m_PurchaseEventType = "FIRST_PURCHASE_CHANGE_REWARD_VALUE", m_PurchaseEventValue = 120000, m_TagImage = "ONE_PLUS_ONE" },
    { 3004, "ITEM_INFORMATION", gives = { INFORMATION, 200 }, costs = { QUARTZ, 80 },
        m_DiscountRate = 25, m_DiscountDateStrID = "INTERVAL_OFFER_2" },
    { 3006, "ITEM_CANNED_COFFEE", gives = { 1031, 5 }, costs = { CREDIT, 4000 }, limit = { 3, "DAY" } },
    { 3007, "ITEM_LATE_DINNER", gives = { 1032, 2 }, costs = { CREDIT, 4000 }, limit = { 1, "DAY" } },
    { 40121, "ITEM_DAILY_TICKET_A", gives = { 15, 1 }, costs = { QUARTZ, 50 }, limit = { 2, "DAY" } },
    { 40122, "ITEM_DAILY_TICKET_B", gives = { 16, 1 }, costs = { QUARTZ, 50 }, limit = { 2, "DAY" } },
    { 40123, "ITEM_DAILY_TICKET_C", gives = { 17, 1 }, costs = { QUARTZ, 50 }, limit = { 2, "DAY" } },
})

shelf("TAB_RESOURCE", 2, {
    { 3201, "ITEM_ARMOURY_CRATE", gives = { 2002, 1 }, costs = { QUARTZ, 150 }, limit = { 5, "WEEK" }, m_TagImage = "POPULAR" },
    { 3202, "ITEM_TRAINING_DATA", gives = { 1018, 10 }, costs = { CREDIT, 36000 }, limit = { 3, "DAY" } },
    { 3203, "ITEM_TUNING_KIT", gives = { 1013, 5 }, costs = { CREDIT, 75000 } },
    { 3204, "ITEM_NIGHT_CORE", gives = { 1064, 1 }, costs = { QUARTZ, 120 }, limit = { 3, "MONTH" }, m_TagImage = "NEW",
        m_Reddot = "REDDOT_CHECKED" },
    { 3133, "ITEM_TRAINING_DATA", gives = { 1018, 20 }, costs = { INFORMATION, 100 } },
    { 3134, "ITEM_ADVANCED_TRAINING_DATA", gives = { 1019, 5 }, costs = { INFORMATION, 100 } },
    { 3054, "ITEM_REQUISITION", gives = { 2204, 1 }, costs = { CREDIT, 8000 }, limit = { 5, "DAY" } },
    { 3056, "ITEM_TOOLBOX", gives = { 2003, 1 }, costs = { QUARTZ, 150 }, limit = { 2, "WEEK" } },
    { 3053, "ITEM_ARMOURY_KEY", gives = { 2203, 1 }, costs = { QUARTZ, 900 }, limit = { 2, "MONTH" } },
    { 3052, "ITEM_SHIP_CATALOGUE", gives = { 2202, 1 }, costs = { QUARTZ, 1500 }, limit = { 1, "MONTH" } },
    { 3151, "ITEM_INSTANT_CRAFT", gives = { 1012, 5 }, costs = { QUARTZ, 40 } },
    { 3154, "EQUIP_COUNTER_WEAPON_3", m_ItemType = "RT_EQUIP", gives = { 51103, 1 }, costs = { CREDIT, 200000 }, limit = { 1, "MONTH" },
        m_Item_Desc = "SI_EQUIP_COUNTER_WEAPON_DESC", m_Item_Desc_Popup = "SI_EQUIP_COUNTER_WEAPON_DESC" },
    { 3152, "MOLD_KEEPSAKE", m_ItemType = "RT_MOLD", gives = { 70201, 1 }, costs = { CREDIT, 150000 }, limit = { 1, "WEEK" } },
    { 3153, "MOLD_RELIC", m_ItemType = "RT_MOLD", gives = { 70301, 1 }, costs = { QUARTZ, 600 }, limit = { 1, "MONTH" } },
})

shelf("TAB_RESOURCE", 4, {
    { 3171, "ITEM_SHIP_DOC", gives = { 1015, 1 }, costs = { INFORMATION, 300 }, limit = { 3, "WEEK" } },
    { 3172, "ITEM_HULL_PLATE", gives = { 1071, 20 }, costs = { CREDIT, 30000 }, limit = { 5, "WEEK" } },
    { 3173, "ITEM_LAMP_ENGINE", gives = { 1072, 20 }, costs = { CREDIT, 80000 }, limit = { 3, "WEEK" } },
    { 3174, "ITEM_FOG_CHART", gives = { 1073, 2 }, costs = { INFORMATION, 200 }, limit = { 3, "WEEK" } },
    { 3207, "ITEM_LAMP_ENGINE", gives = { 1072, 40 }, costs = { INFORMATION, 240 }, limit = { 2, "MONTH" },
        m_UnlockReqType = "SURT_PLAYER_LEVEL", m_UnlockReqValue = 30, m_UnlockReqStrID = "AUTO" },
})

shelf("TAB_RESOURCE", 3, {
    { 3101, "ITEM_CANNED_COFFEE", gives = { 1031, 10 }, costs = { CREDIT, 5000 }, limit = { 1, "WEEK" } },
    { 3102, "ITEM_TUNING_KIT", gives = { 1013, 3 }, costs = { CREDIT, 30000 }, limit = { 1, "WEEK" } },
    { 3103, "ITEM_LAMP_GLASS", gives = { 1061, 10 }, costs = { CREDIT, 6000 }, limit = { 2, "WEEK" } },
    { 3104, "ITEM_SIGNAL_WIRE", gives = { 1062, 10 }, costs = { CREDIT, 6000 }, limit = { 2, "WEEK" } },
    { 3105, "ITEM_BRASS_GEAR", gives = { 1063, 10 }, costs = { CREDIT, 6000 }, limit = { 2, "WEEK" } },
})

shelf("TAB_HR", 0, {
    { 4001, "ITEM_CONTRACT_DOC", gives = { 1001, 1 }, costs = { QUARTZ, 150 } },
    { 4005, "ITEM_CONTRACT_DOC", gives = { 1001, 10 }, costs = { QUARTZ, 1500 }, limit = { 1, "WEEK" },
        m_DiscountRate = 20, m_DiscountDateStrID = "INTERVAL_OFFER_1" },
    { 4004, "ITEM_CLASSIFIED_CONTRACT", gives = { 1034, 5 }, costs = { QUARTZ, 750 }, limit = { 1, "WEEK" } },
    { 4061, "ITEM_PERMANENT_CONTRACT", gives = { 1024, 1 }, costs = { QUARTZ, 900 } },
    { 3131, "ITEM_LATE_DINNER", gives = { 1032, 5 }, costs = { CREDIT, 12000 }, limit = { 2, "WEEK" },
        m_UnlockReqType = "SURT_PLAYER_LEVEL", m_UnlockReqValue = 10, m_UnlockReqStrID = "AUTO" },
    { 3132, "ITEM_ROOFTOP_PARTY", gives = { 1033, 1 }, costs = { QUARTZ, 80 }, limit = { 3, "WEEK" },
        m_UnlockReqType = "SURT_PLAYER_LEVEL", m_UnlockReqValue = 15, m_UnlockReqStrID = "AUTO" },
    { 4051, "ITEM_SHORTLIST", gives = { 2201, 1 }, costs = { QUARTZ, 3000 }, limit = { 1, "MONTH" } },
    { 4052, "ITEM_SWITCHBOARD_PASS", gives = { 2205, 1 }, costs = { QUARTZ, 1200 }, limit = { 1, "MONTH" } },
})

shelf("TAB_EXCHANGE_TASK_PLANET", 0, {
    { 4003, "UNIT_SUNA", m_ItemType = "RT_UNIT", gives = { 1006, 1 }, costs = { CONTRACT_POINT, 300 }, limit = { 1, "MONTH" } },
    { 4002, "ITEM_REFERENCE_LETTER", gives = { 1091, 1 }, costs = { CONTRACT_POINT, 100 }, limit = { 2, "MONTH" } },
    { 4101, "ITEM_PIECE_ILSE", gives = { 11004, 5 }, costs = { CONTRACT_POINT, 20 }, limit = { 6, "MONTH" } },
    { 4102, "ITEM_ADVANCED_TRAINING_DATA", gives = { 1019, 2 }, costs = { CONTRACT_POINT, 15 }, limit = { 10, "MONTH" } },
    { 4104, "UNIT_SEALED_ARCHIVE", m_ItemType = "RT_UNIT", gives = { 1104, 1 }, costs = { CONTRACT_POINT, 40 }, limit = { 1, "MONTH" } },
    { 4103, "ITEM_CREDIT", gives = { CREDIT, 8000 }, costs = { CONTRACT_POINT, 5 } },
})

shelf("TAB_EXCHANGE_REMOVE_CARD", 0, {
    { 4062, "ITEM_PIECE_TOBIN", gives = { 11003, 5 }, costs = { INFORMATION, 60 }, limit = { 2, "WEEK" } },
    { 4063, "ITEM_PIECE_BRASS_FOUR", gives = { 11010, 5 }, costs = { INFORMATION, 150 }, limit = { 2, "WEEK" } },
    { 4064, "ITEM_PIECE_SUNA", gives = { 11006, 5 }, costs = { INFORMATION, 300 }, limit = { 2, "WEEK" } },
})

shelf("TAB_SKIN", 0, {
    { 5001, "SKIN_MAREN_RAINCOAT", m_ItemType = "RT_SKIN", gives = { 100101, 1 }, costs = { QUARTZ, 800 }, limit = ONCE },
    { 5002, "SKIN_LUCAN_WHITE_TIE", m_ItemType = "RT_SKIN", gives = { 101301, 1 }, costs = { QUARTZ, 1400 }, limit = ONCE,
        m_EventDateStrID = "INTERVAL_THIS_MONTH", m_TagImage = "TIME_LIMITED" },
})

shelf("TAB_INTERIOR", 1, {
    { 5401, "ITEM_SUNDAY_SOFA", gives = { 211001, 1 }, costs = { CREDIT, 24000 } },
    { 5402, "ITEM_ROSE_RUG", gives = { 211002, 1 }, costs = { CREDIT, 12000 } },
    { 5403, "ITEM_BLINDS", gives = { 211003, 1 }, costs = { CREDIT, 18000 } },
})

shelf("TAB_INTERIOR", 2, {
    { 5451, "ITEM_WAITING_ROOM", picture = "ab_inven_icon_fnc_theme@THEME_WAITING_ROOM", gives = { 2406, 1 }, costs = { CREDIT, 60000 }, limit = { 2, "FIXED" } },
    { 5452, "ITEM_SET_LAST_ORDERS", picture = "ab_inven_icon_fnc_theme@THEME_LAST_ORDERS", gives = { 2421, 1 }, costs = { CREDIT, 230000 }, limit = ONCE },
    { 5453, "ITEM_SET_NIGHT_SHIFT", picture = "ab_inven_icon_fnc_theme@THEME_NIGHT_SHIFT", gives = { 2422, 1 }, costs = { CREDIT, 200000 }, limit = ONCE },
    { 5454, "ITEM_SET_SUNDAY_PARLOUR", picture = "ab_inven_icon_fnc_theme@THEME_SUNDAY_PARLOUR", gives = { 2423, 1 }, costs = { CREDIT, 230000 }, limit = ONCE },
    { 5455, "ITEM_SET_ABOVE_THE_STREETS", picture = "ab_inven_icon_fnc_theme@THEME_ABOVE_THE_STREETS", gives = { 2424, 1 }, costs = { CREDIT, 190000 }, limit = ONCE },
})

shelf("TAB_FUNCTION", 0, {
    { 5101, "ITEM_PLACE_HARBOUR", gives = { 9002, 1 }, costs = { CREDIT, 60000 }, limit = ONCE },
    { 5102, "ITEM_PLACE_NIGHT_MARKET", gives = { 9003, 1 }, costs = { CREDIT, 60000 }, limit = ONCE },
    { 5103, "ITEM_PLACE_HOTEL", gives = { 9004, 1 }, costs = { QUARTZ, 300 }, limit = ONCE },
    { 5104, "ITEM_PLACE_MORNING", gives = { 9005, 1 }, costs = { QUARTZ, 500 }, limit = ONCE },
    { 5201, "ITEM_FRAME_LAMPLIGHT", gives = { 3001, 1 }, costs = { CREDIT, 30000 }, limit = ONCE },
    { 5202, "ITEM_FRAME_NIGHT_SHIFT", gives = { 3002, 1 }, costs = { QUARTZ, 200 }, limit = ONCE },
    { 5301, "ITEM_NICKNAME_CHANGE", gives = { 510, 1 }, costs = { QUARTZ, 300 } },
    { 5501, "EMOTICON_MAREN_NOD", m_ItemType = "RT_EMOTICON", gives = { 101, 1 }, costs = { CREDIT, 50000 }, limit = ONCE },
    { 5502, "EMOTICON_BRASS_FOUR_STEAM", m_ItemType = "RT_EMOTICON", gives = { 102, 1 }, costs = { QUARTZ, 120 }, limit = ONCE },
    { 5503, "EMOTICON_PIKE_WHAT", m_ItemType = "RT_EMOTICON", gives = { 109, 1 }, costs = { CREDIT, 60000 }, limit = ONCE },
    { 5505, "EMOTICON_SUNA_GOOD_NIGHT", m_ItemType = "RT_EMOTICON", gives = { 111, 1 }, costs = { QUARTZ, 120 }, limit = ONCE },
    { 5506, "EMOTICON_LUCAN_BLUFFS", m_ItemType = "RT_EMOTICON", gives = { 112, 1 }, costs = { QUARTZ, 200 }, limit = ONCE },
    { 5508, "EMOTICON_TEA_TIME", m_ItemType = "RT_EMOTICON", gives = { 9, 1 }, costs = { CREDIT, 40000 }, limit = ONCE },
    { 5509, "EMOTICON_MIND_THE_GAP", m_ItemType = "RT_EMOTICON", gives = { 10, 1 }, costs = { CREDIT, 40000 }, limit = ONCE },
})

-- What people leave with a business card adds up to a chair: each piece costs its comfort in cards, a finish half as much.
local function housewares(subIndex, rows)
    for order, row in ipairs(rows) do
        local id, name, comfort = row[1], row[2], row[3]
        rows[order] = { id - 160000, "ITEM_" .. name, gives = { id, 1 }, costs = { BUSINESS_CARD, id < 211000 and comfort // 2 or comfort },
            limit = id < 211000 and ONCE or nil }
    end
    shelf("TAB_EXCHANGE_OFFICE", subIndex, rows)
end

housewares(1, {
    { 211101, "AQUARIUM", 64 }, { 211102, "BAR", 136 }, { 211103, "BARREL_TABLE", 52 }, { 211104, "BOOTH", 112 },
    { 211105, "BOTTLE_SHELF", 90 }, { 211106, "DIVING_SUIT", 52 }, { 211107, "JUKEBOX", 52 }, { 211108, "KEG_SEAT", 52 },
    { 211109, "MIRAS_STAGE", 160 }, { 211110, "NEON_FISH", 50 }, { 211111, "PORTHOLE", 70 }, { 211112, "COMPASS_RUG", 60 },
    { 210011, "DECK_PLANKS", 60 }, { 210012, "TARRED_PLANKS", 60 }, { 210013, "HARBOUR_VIEW", 60 },
})

housewares(2, {
    { 211003, "BLINDS", 90 }, { 211201, "CASE_BOARD", 90 }, { 211202, "CAT_CABINET", 52 }, { 211203, "COMPLAINTS", 88 },
    { 211204, "DISPATCH_DESK", 112 }, { 211205, "EMERGENCY_POWER", 52 }, { 211206, "HOBS_CORNER", 160 }, { 211207, "OVERTIME_BED", 112 },
    { 211208, "RUBBER_PLANT", 52 }, { 211209, "SHIFT_CLOCKS", 60 }, { 211210, "VENDING_MACHINE", 52 }, { 211211, "MOON_CARPET", 60 },
    { 210014, "CHECKED_LINO", 60 }, { 210015, "OFFICE_STRIPES", 60 },
})

housewares(3, {
    { 211301, "FIREPLACE", 76 }, { 211302, "FRINGED_LAMP", 52 }, { 211303, "GRAMOPHONE", 52 }, { 211304, "LACE_WINDOW", 120 },
    { 211305, "PORTRAITS", 90 }, { 211306, "QUILT_BED", 112 }, { 211307, "ROCKING_CHAIR", 52 }, { 211308, "CHAIR_404", 160 },
    { 211001, "SUNDAY_SOFA", 112 }, { 211309, "TALL_CLOCK", 52 }, { 211310, "TEA_TABLE", 88 }, { 211002, "ROSE_RUG", 60 },
    { 210016, "HERRINGBONE", 60 }, { 210017, "ROSE_WALLPAPER", 60 }, { 210018, "SNOW_VIEW", 60 },
})

housewares(4, {
    { 211401, "DECK_CHAIR", 64 }, { 211402, "IVY", 90 }, { 211403, "LANTERNS", 70 }, { 211404, "LEMON_TREE", 52 },
    { 211405, "PIGEON_LOFT", 52 }, { 211406, "PIRATE_RADIO", 52 }, { 211407, "PORCH_SWING", 112 }, { 211408, "RAIN_TUB", 88 },
    { 211409, "TELESCOPE", 52 }, { 211410, "TOMATO_BED", 64 }, { 211411, "WIND_WHEEL", 52 }, { 211412, "LAWN", 60 },
    { 210019, "ROOF_TILES", 60 }, { 210020, "CHIMNEY_BRICK", 60 }, { 210021, "CLOUD_VIEW", 60 },
})

-- The tab starts the counts again.
shelf("TAB_PVP", 0, {
    { 6001, "ITEM_CREDIT", gives = { CREDIT, 30000 }, costs = { PVP_POINT, 100 }, limit = { 2 }, m_ChainIndex = 1 },
    { 6004, "ITEM_TRAINING_DATA", gives = { 1018, 10 }, costs = { PVP_POINT, 120 }, limit = { 1 }, m_ChainIndex = 1 },
    { 6002, "ITEM_ARMOURY_CRATE", gives = { 2002, 1 }, costs = { PVP_POINT, 300 }, limit = { 2 }, m_ChainIndex = 2 },
    { 6005, "ITEM_CONTRACT_DOC", gives = { 1001, 1 }, costs = { PVP_POINT, 350 }, limit = { 2 }, m_ChainIndex = 2 },
    { 6003, "ITEM_SET_KIT", gives = { 1035, 1 }, costs = { PVP_POINT, 500 }, m_ChainIndex = 3 },
    { 5507, "EMOTICON_ONE_MORE", m_ItemType = "RT_EMOTICON", gives = { 8, 1 }, costs = { PVP_POINT, 400 }, limit = ONCE, m_ChainIndex = 3 },
    { 6006, "ITEM_DOUBLE_TOKEN", gives = { 301, 300 }, costs = { PVP_POINT, 200 }, limit = { 3 }, m_ChainIndex = 3 },
    { 5504, "EMOTICON_VESPER_WELL_PLAYED", m_ItemType = "RT_EMOTICON", gives = { 110, 1 }, costs = { PVP_POINT, 900 }, limit = ONCE, m_ChainIndex = 3 },
})

shelf("TAB_SEASON_FIERCE_POINT", 0, {
    { 6101, "ITEM_CLASSIFIED_CONTRACT", gives = { 1034, 1 }, costs = { BOUNTY, 500 }, limit = { 1, "MONTH" } },
    { 6102, "ITEM_NIGHT_CORE", gives = { 1064, 2 }, costs = { BOUNTY, 180 }, limit = { 3, "MONTH" } },
    { 6103, "ITEM_ARMOURY_CRATE", gives = { 2002, 1 }, costs = { BOUNTY, 150 }, limit = { 4, "MONTH" } },
    { 6104, "ITEM_ADVANCED_TRAINING_DATA", gives = { 1019, 5 }, costs = { BOUNTY, 80 }, limit = { 6, "MONTH" } },
    { 6105, "ITEM_FOG_CHART", gives = { 1073, 1 }, costs = { BOUNTY, 120 }, limit = { 2, "MONTH" } },
    { 6106, "ITEM_CREDIT", gives = { CREDIT, 50000 }, costs = { BOUNTY, 40 } },
})

shelf("TAB_EXCHANGE_RAID_COIN", 0, {
    { 6201, "ITEM_SHIP_DOC", gives = { 1015, 1 }, costs = { RAID_COIN, 600 }, limit = { 1, "MONTH" } },
    { 6202, "ITEM_FOG_CHART", gives = { 1073, 1 }, costs = { RAID_COIN, 450 }, limit = { 2, "MONTH" } },
    { 6203, "ITEM_ARMOURY_CRATE", gives = { 2002, 1 }, costs = { RAID_COIN, 300 }, limit = { 2, "WEEK" } },
    { 6204, "ITEM_LAMP_ENGINE", gives = { 1072, 3 }, costs = { RAID_COIN, 150 }, limit = { 3, "WEEK" } },
    { 6205, "ITEM_HULL_PLATE", gives = { 1071, 10 }, costs = { RAID_COIN, 100 }, limit = { 5, "WEEK" } },
    { 6206, "ITEM_INFORMATION", gives = { INFORMATION, 50 }, costs = { RAID_COIN, 80 } },
})

shelf("TAB_EXCHANGE_DIVE_CORE", 0, {
    { 6301, "ITEM_DIVE_COORDINATES_FORCED", gives = { 1042, 1 }, costs = { DIVE_CORE, 120 }, limit = { 2, "MONTH" } },
    { 6302, "ITEM_NIGHT_CORE", gives = { 1064, 1 }, costs = { DIVE_CORE, 80 }, limit = { 3, "MONTH" } },
    { 6303, "ITEM_FOG_CHART", gives = { 1073, 1 }, costs = { DIVE_CORE, 80 }, limit = { 2, "MONTH" } },
    { 6304, "ITEM_LAMP_ENGINE", gives = { 1072, 3 }, costs = { DIVE_CORE, 30 }, limit = { 3, "WEEK" } },
    { 6305, "ITEM_ADVANCED_TRAINING_DATA", gives = { 1019, 2 }, costs = { DIVE_CORE, 20 }, limit = { 3, "WEEK" } },
    { 6306, "ITEM_CREDIT", gives = { CREDIT, 20000 }, costs = { DIVE_CORE, 10 } },
})

shelf("TAB_EXCHANGE_SHADOW_COIN", 0, {
    { 7101, "ITEM_SHADOW_TICKET", gives = { SHADOW_KEY, 2 }, costs = { CREDIT, 15000 }, limit = { 1, "DAY" } },
    { 7102, "ITEM_SHADOW_TICKET", gives = { SHADOW_KEY, 1 }, costs = { SHADOW_SHARD, 20 }, limit = { 5, "WEEK" } },
    { 7103, "ITEM_CONTRACT_DOC", gives = { 1001, 1 }, costs = { SHADOW_SHARD, 60 }, limit = { 3, "WEEK" } },
    { 7104, "ITEM_TUNING_KIT", gives = { 1013, 5 }, costs = { SHADOW_SHARD, 40 }, limit = { 5, "WEEK" } },
    { 7105, "ITEM_FOG_CHART", gives = { 1073, 1 }, costs = { SHADOW_SHARD, 90 }, limit = { 2, "MONTH" } },
})

shelf("TAB_EXCHANGE_GUILD_COIN", 0, {
    { 7001, "ITEM_CONTRACT_DOC", gives = { 1001, 1 }, costs = { GUILD_POINT, 300 }, limit = { 2, "WEEK" } },
    { 7002, "ITEM_FOG_CHART", gives = { 1073, 1 }, costs = { GUILD_POINT, 450 }, limit = { 2, "MONTH" } },
    { 7003, "ITEM_ZERODUZE", gives = { ZERODUZE, 300 }, costs = { GUILD_POINT, 40 }, limit = { 1, "DAY" } },
    { 7004, "ITEM_ADVANCED_TRAINING_DATA", gives = { 1019, 5 }, costs = { GUILD_POINT, 120 }, limit = { 2, "WEEK" } },
    { 7005, "ITEM_EMBLEM_HARBOUR_PILOT", gives = { 3112, 1 }, costs = { GUILD_POINT, 800 }, limit = ONCE },
})
