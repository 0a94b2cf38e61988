-- The skills of ships. A ship has the first from the start, the second from its third form and the third from its fifth.
-- An active one is performed by the ship's state USN_SKILL1 or USN_SKILL2.
m_dicZVMShipSkillTempletByID = {}

local function skill(kind, ship, number, icon, row)
    local name = "SHIP_SKILL_SHIP_" .. ship .. "_" .. number
    row.m_ShipSkillID = 20000 + kind * 10 + number
    row.m_ShipSkillStrID = name
    row.m_ShipSkillIcon = "SHIP_SKILL_" .. icon
    row.m_SkillName = "SI_" .. name .. "_NAME"
    row.m_SkillDesc = "SI_" .. name .. "_DESC"
    row.m_SkillBuildDesc = "SI_" .. name .. "_DESC"
    table.insert(m_dicZVMShipSkillTempletByID, row)
end

-- Aimed at a place, unless it covers the whole map. The first of each ship has to be ready again for the next great blow, some 33 seconds after the last.
local function active(kind, ship, number, icon, state, use, cooldown, range)
    skill(kind, ship, number, icon, {
        m_ZVM_SKILL_TYPE = "NST_SHIP_ACTIVE",
        m_ZVM_SHIP_SKILL_USE_TYPE = use,
        m_UnitStateName = state,
        m_bFullMap = range == nil,
        m_fRange = range or 0,
        m_bEnemy = use == "NSSUT_ENEMY",
        m_bAir = true,
        m_fCooltimeSecond = cooldown,
    })
end

local function passive(kind, ship, number, stat, rate)
    skill(kind, ship, number, "RAISE", {
        m_ZVM_SKILL_TYPE = "NST_PASSIVE",
        m_ZVM_SHIP_SKILL_USE_TYPE = "NSSUT_ANY",
        m_ZVM_STAT_TYPE1 = stat,
        m_fStatRate1 = rate,
    })
end

active(1, "LANTERN", 1, "STRIKE", "USN_SKILL1", "NSSUT_ENEMY", 30, 500)
passive(1, "LANTERN", 2, "NST_ATK", 0.1)
active(1, "LANTERN", 3, "HEAL", "USN_SKILL2", "NSSUT_MY_TEAM", 45)

active(5, "SWIFT", 1, "STRIKE", "USN_SKILL1", "NSSUT_ENEMY", 20, 350)
passive(5, "SWIFT", 2, "NST_HIT", 0.15)
active(5, "SWIFT", 3, "SPEED", "USN_SKILL2", "NSSUT_MY_TEAM", 40)

active(10, "VEIL", 1, "STRIKE", "USN_SKILL1", "NSSUT_ENEMY", 30, 700)
passive(10, "VEIL", 2, "NST_HP", 0.1)
active(10, "VEIL", 3, "STUN", "USN_SKILL2", "NSSUT_ENEMY", 60)

active(22, "ANVIL", 1, "STRIKE", "USN_SKILL1", "NSSUT_ENEMY", 30, 450)
passive(22, "ANVIL", 2, "NST_DEF", 0.15)
active(22, "ANVIL", 3, "SHIELD", "USN_SKILL2", "NSSUT_SHIP_ATTACKED", 50)
