-- What can be crafted. The picture of a mold is AB_INVEN_ICON_MOLD_ and its name. The reward groups stand in LUA_RANDOM_ITEM_BOX, what they can give in LUA_RANDOM_MOLD_BOX_CL.
local CREDIT = 1
local LAMP_GLASS, SIGNAL_WIRE, BRASS_GEAR, NIGHT_CORE = 1061, 1062, 1063, 1064
local INFORMATION = 3

local function mold(row)
    local name, materials = row.name, row.materials
    row.name, row.materials = nil, nil
    row.m_MoldStrID = "MOLD_" .. name
    row.m_MoldName = "SI_MOLD_" .. name .. "_NAME"
    row.m_MoldDesc = row.m_MoldDesc or "SI_MOLD_" .. name .. "_DESC"
    row.m_MoldIconName = "ICON_MOLD_" .. name
    row.m_RewardGroupID = row.m_MoldID
    row.m_bPermanent = row.m_bPermanent ~= false
    row.m_RewardEquipPosition = row.m_RewardEquipPosition or "IEP_NONE"
    for i, material in ipairs(materials) do
        row["m_MaterialType" .. i], row["m_MaterialID" .. i], row["m_MaterialValue" .. i] = "RT_MISC", material[1], material[2]
    end
    return row
end

ITEM_MOLD_TEMPLET = {}

local STYLES = { { "COUNTER", LAMP_GLASS }, { "SOLDIER", SIGNAL_WIRE }, { "MECHANIC", BRASS_GEAR } }
local SLOTS = { { "WEAPON", "IEP_WEAPON" }, { "DEFENCE", "IEP_DEFENCE" }, { "ACC", "IEP_ACC" } }

-- One for each style and slot; the tier is luck.
for style, styleRow in ipairs(STYLES) do
    for slot, slotRow in ipairs(SLOTS) do
        table.insert(ITEM_MOLD_TEMPLET, mold {
            m_MoldID = 70000 + style * 10 + slot,
            name = styleRow[1] .. "_" .. slotRow[1],
            m_MoldDesc = "SI_MOLD_EQUIP_DESC",
            m_MoldTabID = "MT_EQUIP",
            m_Tier = 4,
            m_Grade = "NIG_SSR",
            m_RewardEquipUnitType = "NUST_" .. styleRow[1],
            m_RewardEquipPosition = slotRow[2],
            m_Time = 60,
            materials = { { CREDIT, 5000 }, { styleRow[2], 10 } },
        })
    end
end

for _, row in ipairs {
    mold { m_MoldID = 70101, name = "BATTERY", m_MoldTabID = "MT_EQUIP", m_Tier = 4, m_Grade = "NIG_SSR",
        m_RewardEquipPosition = "IEP_ENCHANT", m_Time = 30, materials = { { CREDIT, 3000 }, { SIGNAL_WIRE, 5 }, { BRASS_GEAR, 5 } } },
    mold { m_MoldID = 70201, name = "KEEPSAKE", m_MoldTabID = "MT_EQUIP_PRIVATE", m_Tier = 4, m_Grade = "NIG_SSR", m_RewardEquipUnitType = "NUST_COUNTER",
        m_RewardEquipPosition = "IEP_MAX", m_bPermanent = false, m_Time = 240, materials = { { CREDIT, 50000 }, { LAMP_GLASS, 50 }, { NIGHT_CORE, 5 } } },
    mold { m_MoldID = 70301, name = "RELIC", m_MoldTabID = "MT_EQUIP_RELIC", m_Tier = 5, m_Grade = "NIG_SSR", m_RewardEquipPosition = "IEP_WEAPON",
        m_ContentType = "RAID", m_bPermanent = false, m_Time = 480, materials = { { CREDIT, 200000 }, { NIGHT_CORE, 20 } } },
    mold { m_MoldID = 70401, name = "TRAINING_DATA", m_MoldTabID = "MT_MISC_1", m_ContentType = "ETC", m_Grade = "NIG_R", m_Time = 20,
        materials = { { CREDIT, 2000 }, { INFORMATION, 5 } } },
    mold { m_MoldID = 70501, name = "SHIP_PARTS", m_MoldTabID = "MT_SHIP", m_ContentType = "ETC", m_Grade = "NIG_R", m_Time = 40,
        materials = { { CREDIT, 4000 }, { BRASS_GEAR, 8 } } },
} do table.insert(ITEM_MOLD_TEMPLET, row) end
