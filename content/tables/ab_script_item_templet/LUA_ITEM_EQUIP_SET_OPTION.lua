-- What a complete set adds to the stats of whoever wears it. Rates are shares of the stat, values are added as they are.
local GLOWS = { SHELTER = "EFFECT_BLUE", SIDESTEP = "EFFECT_BLUE", LOOKOUT = "EFFECT_YELLOW", LAST_CALL = "EFFECT_YELLOW" }

local function set(id, name, parts, first, second)
    return {
        m_EquipSetID = id,
        m_EquipSetStrID = "SET_" .. name,
        m_EquipSetName = "SI_EQUIP_SET_" .. name .. "_NAME",
        m_EquipSetPart = parts,
        m_EquipSetIcon = "ICON_SET_" .. name,
        m_EquipSetIconEffect = GLOWS[name] or "EFFECT_RED",
        m_StatType_1 = first[1],
        m_StatRate_1 = first.rate,
        m_StatValue_1 = first.value,
        m_StatType_2 = second and second[1],
        m_StatRate_2 = second and second.rate,
        m_StatValue_2 = second and second.value,
        UseFilter = true,
    }
end

ITEM_EQUIP_SET_OPTION = {
    set(1, "CURFEW", 2, { "NST_ATK", rate = 0.06 }),
    set(2, "SHELTER", 2, { "NST_HP", rate = 0.08 }),
    set(3, "LOOKOUT", 2, { "NST_HIT", rate = 0.1 }),
    set(4, "SIDESTEP", 2, { "NST_EVADE", rate = 0.1 }),
    set(5, "BLACKOUT", 4, { "NST_CRITICAL_DAMAGE_RATE", value = 0.2 }, { "NST_CRITICAL", rate = 0.1 }),
    set(6, "LAST_CALL", 4, { "NST_SKILL_COOL_TIME_REDUCE_RATE", value = 0.1 }, { "NST_SKILL_DAMAGE_RATE", value = 0.1 }),
}
