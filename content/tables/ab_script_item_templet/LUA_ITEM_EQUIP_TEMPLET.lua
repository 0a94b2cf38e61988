-- All equipment. A piece is named after its key: COUNTER_WEAPON_1 has the text SI_EQUIP_COUNTER_WEAPON_1_NAME and the picture
-- AB_INVEN_ICON_IQI_EQUIP_COUNTER_WEAPON_1. An id says what it is: 51204 is 5, style 1, slot 2, tier 04. Each style has a piece for each slot and tier;
-- reserved ones, relics and the material for enchanting follow at the end.

local MAX_ENCHANT_LEVEL = 10

local STYLES = {
    { name = "COUNTER", material = 1061, accessory = "NST_CRITICAL" },
    { name = "SOLDIER", material = 1062, accessory = "NST_HIT" },
    { name = "MECHANIC", material = 1063, accessory = "NST_DEF" },
}

local SLOTS = {
    { name = "WEAPON", position = "IEP_WEAPON", stat = "NST_ATK", share = 1 },
    { name = "DEFENCE", position = "IEP_DEFENCE", stat = "NST_HP", share = 9 },
    { name = "ACC", position = "IEP_ACC", share = 0.9 },
}

-- The stat is that of a weapon; other slots have a share of it.
local TIERS = {
    { grade = "N", stat = 20, feed = 60 },
    { grade = "R", stat = 45, feed = 150, sets = { 1, 2 } },
    { grade = "SR", stat = 80, feed = 400, sets = { 1, 2, 3, 4 } },
    { grade = "SSR", stat = 130, feed = 1000, sets = { 1, 2, 3, 4, 5, 6 } },
    { grade = "SSR", stat = 170, feed = 1500, sets = { 1, 2, 3, 4, 5, 6 } },
}

local SET_KIT, NIGHT_CORE = 1035, 1064

local function piece(style, slot, number)
    local tier, stat = TIERS[number], SLOTS[slot].share * TIERS[number].stat
    local kind = STYLES[style].name .. "_" .. SLOTS[slot].name
    return {
        m_ItemEquipID = 50000 + style * 1000 + slot * 100 + number,
        m_ItemEquipStrID = "EQUIP_" .. kind .. "_" .. number,
        m_ItemEquipName = "SI_EQUIP_" .. kind .. "_" .. number .. "_NAME",
        m_ItemEquipDesc = "SI_EQUIP_" .. kind .. "_DESC",
        m_ItemEquipIconName = kind .. "_" .. number,
        m_ZVM_ITEM_GRADE = "NIG_" .. tier.grade,
        m_ZVM_ITEM_TIER = number,
        m_ItemEquipPosition = SLOTS[slot].position,
        m_EquipUnitStyleType = "NUST_" .. STYLES[style].name,
        m_MaxEnchantLevel = MAX_ENCHANT_LEVEL,
        STAT_TYPE_1 = SLOTS[slot].stat or STYLES[style].accessory,
        STAT_VALUE_1 = stat,
        STAT_LEVELUP_VALUE_1 = stat / 10,
        -- Slot, tier, and which of the two sub stats. The lowest tier has one only.
        m_StatGroupID = slot * 100 + number * 10 + 1,
        m_StatGroupID_2 = number > 1 and slot * 100 + number * 10 + 2 or 0,
        m_FeedEXP = tier.feed,
        m_OnRemoveItemID_1 = STYLES[style].material,
        m_OnRemoveItemCount_1 = number * 2,
        m_OnRemoveItemID_2 = NIGHT_CORE,
        m_OnRemoveItemCount_2 = number > 3 and number - 3 or 0,
        m_PrecisionReqResource = 150 * number,
        m_PrecisionReqItem = 1,
        m_RandomStatReqResource = 750 * number,
        m_RandomStatReqItem = number,
        m_RandomSetReqResource = 2000 * number,
        m_RandomSetReqItemID = SET_KIT,
        m_RandomSetReqItemValue = 1,
        m_SetGroup = tier.sets,
    }
end

-- Better than what everybody can wear, but for one unit only.
local function reserved(style, slot, unitID, name)
    local row = piece(style, slot, 4)
    row.m_ItemEquipID = row.m_ItemEquipID + 50
    row.m_ItemEquipStrID = "EQUIP_" .. name
    row.m_ItemEquipName = "SI_EQUIP_" .. name .. "_NAME"
    row.m_ItemEquipDesc = "SI_EQUIP_" .. name .. "_DESC"
    row.m_ItemEquipIconName = name
    row.m_lstPrivateUnitID = { unitID }
    row.STAT_VALUE_1 = row.STAT_VALUE_1 * 1.15
    row.STAT_LEVELUP_VALUE_1 = row.STAT_LEVELUP_VALUE_1 * 1.15
    return row
end

-- A hidden option sleeps in it, behind three sockets.
local function relic(style, slot)
    local row = piece(style, slot, 5)
    row.m_bRelic = true
    row.m_bEffect = true
    row.m_PotentialOptionGroupID = slot
    for socket = 1, 3 do
        row["Socket" .. socket .. "_ReqResource"] = 50000 * socket
        row["Socket" .. socket .. "_OpenItemID"] = NIGHT_CORE
        row["Socket" .. socket .. "_OpenCount"] = 2 * socket
    end
    return row
end

local function battery(number, grade, feed)
    return {
        m_ItemEquipID = 59000 + number,
        m_ItemEquipStrID = "EQUIP_BATTERY_" .. number,
        m_ItemEquipName = "SI_EQUIP_BATTERY_" .. number .. "_NAME",
        m_ItemEquipDesc = "SI_EQUIP_BATTERY_DESC",
        m_ItemEquipIconName = "BATTERY_" .. number,
        m_ZVM_ITEM_GRADE = "NIG_" .. grade,
        m_ZVM_ITEM_TIER = number,
        m_ItemEquipPosition = "IEP_ENCHANT",
        m_EquipUnitStyleType = "NUST_ENCHANT",
        m_MaxEnchantLevel = 0,
        STAT_VALUE_1 = 0,
        STAT_LEVELUP_VALUE_1 = 0,
        m_FeedEXP = feed,
        m_OnRemoveItemID_1 = 1,
        m_OnRemoveItemCount_1 = 100 * number,
    }
end

ITEM_EQUIP_TEMPLET = {}

for style = 1, #STYLES do
    for slot = 1, #SLOTS do
        for tier = 1, 4 do table.insert(ITEM_EQUIP_TEMPLET, piece(style, slot, tier)) end
    end
    table.insert(ITEM_EQUIP_TEMPLET, relic(style, 1))
end

table.insert(ITEM_EQUIP_TEMPLET, reserved(1, 1, 1001, "MAREN_UMBRELLA"))
table.insert(ITEM_EQUIP_TEMPLET, reserved(1, 3, 1013, "LUCAN_DICE"))
table.insert(ITEM_EQUIP_TEMPLET, battery(1, "N", 200))
table.insert(ITEM_EQUIP_TEMPLET, battery(2, "R", 600))
table.insert(ITEM_EQUIP_TEMPLET, battery(3, "SR", 1800))
table.insert(ITEM_EQUIP_TEMPLET, battery(4, "SSR", 5000))
