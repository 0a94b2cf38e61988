-- Everything that is counted instead of owned piece by piece. An item is named after its key: CREDIT has the texts
-- SI_ITEM_CREDIT_NAME and SI_ITEM_CREDIT_DESC and the picture AB_INVEN_ICON_ITEM_MISC_CREDIT, unless its row names another.

ITEM_MISC_TEMPLET = {}

-- Rows are { id, key, grade, picture }.
local function items(kind, rows)
    for _, row in ipairs(rows) do
        local id, key, grade, icon = table.unpack(row)
        table.insert(ITEM_MISC_TEMPLET, {
            m_ItemMiscID = id,
            m_ItemMiscStrID = "ITEM_" .. key,
            m_ItemMiscName = "SI_ITEM_" .. key .. "_NAME",
            m_ItemMiscDesc = "SI_ITEM_" .. key .. "_DESC",
            m_ItemMiscIconName = row.furnishes and "ab_inven_icon_fnc_theme@THEME_" .. row.furnishes or "ICON_ITEM_MISC_" .. (icon or key),
            m_ItemMiscType = kind,
            m_ZVM_ITEM_GRADE = "NIG_" .. grade,
            m_RewardGroupID = row.opens or row.holds,
            m_typeValue = row.draws,
            m_CustomRewardGroupID = row.offers,
            m_RandomBoxRatioBool = kind == "IMT_RANDOMBOX" or kind == "IMT_CONTRACT",
            m_ItemMiscSubType = row.withSet and "IMST_EQUIP_CHOICE_SET_OPTION",
            m_ShortCutShopTabID = row.soldAt,
            m_ItemDropInfo = true,
        })
    end
end

items("IMT_RESOURCE", {
    { 1, "CREDIT", "N", "RESOURCE_CREDIT", soldAt = "TAB_RESOURCE" },
    { 2, "ZERODUZE", "R", "RESOURCE_ZERODUZE", soldAt = "TAB_RESOURCE" },
    { 3, "INFORMATION", "R", "RESOURCE_INFORMATION", soldAt = "TAB_RESOURCE" },
    { 4, "DAILY_TICKET", "R" },
    { 5, "PVP_POINT", "R" },
    { 6, "PVP_CHARGE_POINT", "R" },
    { 8, "BUSINESS_CARD", "N" },
    { 9, "PRACTICE_POINT", "N", "PVP_CHARGE_POINT" },
    { 11, "DIVE_CORE", "R" },
    { 13, "ASYNC_TICKET", "R" },
    { 15, "DAILY_TICKET_A", "R" },
    { 16, "DAILY_TICKET_B", "R" },
    { 17, "DAILY_TICKET_C", "R" },
    { 19, "SHADOW_TICKET", "SR" },
    { 20, "SHADOW_PIECE", "SR" },
    { 21, "GUILD_POINT", "R" },
    { 27, "BOUNTY", "SR" },
    { 28, "RAID_COIN", "SR" },
    { 101, "QUARTZ", "SSR", "RESOURCE_QUARTZ" },
    { 102, "PACKAGE_MEDAL", "SR" },
    { 202, "ACHIEVE_POINT", "R" },
    { 301, "DOUBLE_TOKEN", "SR" },
    { 401, "SPECIAL_CONTRACT_POINT", "SR" },
    { 601, "FESTIVAL_TOKEN", "R", "CONTRIBUTION_MEDAL" },
})

-- Shown as a reward, never held.
items("IMT_VIEW", {
    { 24, "UNION_POINT", "R" },
    { 201, "REPEAT_POINT", "N", "ACHIEVE_POINT" },
    { 203, "DAILY_REPEAT_POINT", "N", "ACHIEVE_POINT" },
    { 204, "WEEKLY_REPEAT_POINT", "N", "ACHIEVE_POINT" },
    { 501, "USER_EXP", "R" },
    { 502, "UNIT_EXP", "R", "EXP" },
    { 503, "GUILD_EXP", "R", "EXP" },
    { 504, "EVENT_PASS_EXP", "R", "EXP" },
    { 910, "UNIT_LEVEL", "N", "EXP" },
    { 911, "BUILDING_POINT", "N" },
    { 912, "LIMIT_BREAK", "N" },
    { 1053, "SYNERGY_BONUS", "SSR" },
    { 1054, "SYNERGY_NONE", "N" },
    { 901, "RANDOM_UNIT", "N" },
    { 902, "RANDOM_EQUIP", "N" },
    { 903, "RANDOM_ITEM", "N", "RANDOM" },
    { 904, "RANDOM_MOLD", "N", "RANDOM" },
})

items("IMT_MISC", {
    { 23, "WELFARE_POINT", "R" },
    { 510, "NICKNAME_CHANGE", "R" },
    { 1001, "CONTRACT_DOC", "R", soldAt = "TAB_HR" },
    { 1002, "CONTRACT_COUPON", "N" },
    { 1012, "INSTANT_CRAFT", "R" },
    { 1013, "TUNING_KIT", "R" },
    { 1015, "SHIP_DOC", "SR" },
    { 1018, "TRAINING_DATA", "R" },
    { 1019, "ADVANCED_TRAINING_DATA", "SR" },
    { 1024, "PERMANENT_CONTRACT", "SSR" },
    { 1031, "CANNED_COFFEE", "N" },
    { 1032, "LATE_DINNER", "R" },
    { 1033, "ROOFTOP_PARTY", "SR" },
    { 1034, "CLASSIFIED_CONTRACT", "SSR" },
    { 1035, "SET_KIT", "SR" },
    { 1041, "DIVE_COORDINATES", "R" },
    { 1042, "DIVE_COORDINATES_FORCED", "SR", "DIVE_COORDINATES" },
    { 1050, "PARTY_INVITATION", "R" },

    -- Of which equipment is made: one for each style of unit, and one for the best of all.
    { 1061, "LAMP_GLASS", "N" },
    { 1062, "SIGNAL_WIRE", "N" },
    { 1063, "BRASS_GEAR", "N" },
    { 1064, "NIGHT_CORE", "SR" },

    -- Opens the drawers of the archive.
    { 602, "ARCHIVE_KEY", "R", "ARMOURY_KEY" },

    -- The bar's.
    { 611, "TONIC", "N" },
    { 612, "NIGHTCAP", "R" },
    { 613, "FOG_LAMP", "R" },
    { 614, "LAST_TRAM", "R" },
    { 615, "PIER_NINE", "R" },
    { 616, "ROSY_DAWN", "R" },
    { 617, "CLOSING_TIME", "R" },
    { 621, "OLD_RUM", "N" },
    { 622, "STAR_ANISE", "N" },
    { 623, "CREAM", "N" },
    { 624, "HARBOUR_GIN", "N" },
    { 625, "OLIVES", "N" },
    { 626, "LEMON", "N" },
    { 627, "ROSE_SYRUP", "N" },
    { 628, "CLEAR_ICE", "N" },

    -- For ships.
    { 1071, "HULL_PLATE", "N" },
    { 1072, "LAMP_ENGINE", "R" },
    { 1073, "FOG_CHART", "SR" },
})

items("IMT_RANDOMBOX", {
    { 2001, "SUPPLY_CRATE", "R", opens = 2001 },
    { 2002, "ARMOURY_CRATE", "SR", opens = 2002 },
})

-- Gives all of its group.
items("IMT_PACKAGE", { { 2003, "TOOLBOX", "R", opens = 2003 } })

-- The player picks one of the group.
items("IMT_CHOICE_UNIT", { { 2201, "SHORTLIST", "SSR", opens = 2201 } })
items("IMT_CHOICE_SHIP", { { 2202, "SHIP_CATALOGUE", "SR", opens = 2202 } })
items("IMT_CHOICE_EQUIP", { { 2203, "ARMOURY_KEY", "SSR", opens = 2203, withSet = true } })
items("IMT_CHOICE_MISC", { { 2204, "REQUISITION", "R", opens = 2204 } })
items("IMT_CHOICE_OPERATOR", { { 2205, "SWITCHBOARD_PASS", "SR", opens = 2205 } })

-- Draws by a row of LUA_MISC_CONTRACT.
items("IMT_CONTRACT", {
    { 1091, "REFERENCE_LETTER", "SR", "CONTRACT_COUPON", draws = 1 },
    { 1021, "SPECIAL_CONTRACT", "SSR", draws = 2 },
})

-- Give all rows of their group in LUA_RANDOM_ITEM_BOX as soon as they are bought.
items("IMT_PACKAGE", {
    { 2401, "FIRST_HIRES", "SR", "CONTRACT_DOC", holds = 2401 },
    { 2402, "ROOM_404", "SSR", "SPECIAL_CONTRACT", holds = 2402 },
    { 2403, "WORKBENCH", "R", "TUNING_KIT", holds = 2403 },
    { 2404, "NIGHT_SCHOOL", "R", "TRAINING_DATA", holds = 2404 },
    { 2405, "PROMOTION", "SR", "PACKAGE_MEDAL", holds = 2405 },
    { 2406, "WAITING_ROOM", "R", furnishes = "WAITING_ROOM", holds = 2406 },
    { 2411, "FLOAT_PAPER", "R", holds = 2411 },
    { 2412, "FLOAT_SILK", "SR", holds = 2412 },
    { 2413, "FLOAT_GOLD", "SSR", holds = 2413 },
    { 2421, "SET_LAST_ORDERS", "SR", furnishes = "LAST_ORDERS", holds = 2421 },
    { 2422, "SET_NIGHT_SHIFT", "SR", furnishes = "NIGHT_SHIFT", holds = 2422 },
    { 2423, "SET_SUNDAY_PARLOUR", "SR", furnishes = "SUNDAY_PARLOUR", holds = 2423 },
    { 2424, "SET_ABOVE_THE_STREETS", "SR", furnishes = "ABOVE_THE_STREETS", holds = 2424 },
})

-- Holds one pick of each of its groups in LUA_CUSTOM_PACKAGE_ITEM_BOX.
items("IMT_CUSTOM_PACKAGE", {
    { 2101, "OWN_CHOICE_CRATE", "SR", offers = { 1, 2 } },
})

-- Enough of them become a unit. The ids are those of the units plus 10000.
items("IMT_PIECE", {
    { 11003, "PIECE_TOBIN", "R", "PIECE_R" },
    { 11004, "PIECE_ILSE", "SR", "PIECE_SR" },
    { 11006, "PIECE_SUNA", "SSR", "PIECE_SSR" },
    { 11010, "PIECE_BRASS_FOUR", "SR", "PIECE_SR" },
})

-- Go around the picture that other players see.
items("IMT_SELFIE_FRAME", {
    { 3001, "FRAME_LAMPLIGHT", "R" },
    { 3002, "FRAME_NIGHT_SHIFT", "SR" },
})

-- Three of them stand on a player's profile.
items("IMT_EMBLEM", {
    { 3101, "EMBLEM_NIGHT_SHIFT", "N" },
    { 3102, "EMBLEM_TEA_ROUND", "N" },
    { 3103, "EMBLEM_OPEN_DOOR", "N" },
    { 3111, "EMBLEM_LAMPLIGHTER", "R" },
    { 3112, "EMBLEM_HARBOUR_PILOT", "R" },
    { 3113, "EMBLEM_SPARRING", "R" },
    { 3121, "EMBLEM_DEEP_DIVER", "SR" },
    { 3122, "EMBLEM_NIGHT_LEAGUE", "SR" },
    { 3131, "EMBLEM_LAST_LIGHT", "SSR" },
    { 3132, "EMBLEM_GRAND_HOTEL", "SSR" },
})

-- Places for the home screen. Everybody has the first without holding it.
items("IMT_BACKGROUND", {
    { 9001, "PLACE_CITY", "N" },
    { 9002, "PLACE_HARBOUR", "R" },
    { 9003, "PLACE_NIGHT_MARKET", "R" },
    { 9004, "PLACE_HOTEL", "SR" },
    { 9005, "PLACE_MORNING", "SSR" },
})

-- Where a player who has too little of an item is sent: { tab, sub-index }, and the products that are offered on the spot.
local sold = {
    [1] = { "TAB_RESOURCE", 1 },
    [2] = { "TAB_RESOURCE", 1 },
    [3] = { "TAB_RESOURCE", 1 },
    [1001] = { "TAB_HR", 0, { 4001, 4005, 2003 } },
    [1012] = { "TAB_RESOURCE", 2 },
    [1013] = { "TAB_RESOURCE", 2 },
    [1018] = { "TAB_RESOURCE", 2 },
    [1024] = { "TAB_HR", 0 },
    [1034] = { "TAB_HR", 0 },
}

for _, item in ipairs(ITEM_MISC_TEMPLET) do
    item.m_ShortCutShopTabID, item.m_ShortCutShopIndex, item.m_PopupDisplayProductID = table.unpack(sold[item.m_ItemMiscID] or {})
end
