-- The skills of operators: a command that is each one's own, and sub skills that can pass from one to another.
-- Commands stand in LUA_TACTICAL_COMMAND_TEMPLET, what sub skills do in LUA_BATTLE_CONDITION_TEMPLET, both under the name here.
local MAX_LEVEL = 8

local function skill(id, name, icon, kind, target)
    return {
        m_OperSkillID = id,
        m_OperSkillStrID = "OPR_SKILL_" .. name,
        m_OperSkillNameStrID = "SI_OPR_SKILL_" .. name .. "_NAME",
        m_OperSkillDescStrID = "SI_OPR_SKILL_" .. name .. "_DESC",
        m_OperSkillIcon = "OPR_SKILL_" .. icon,
        m_OperSkillType = kind,
        m_OperSkillTarget = target .. name,
        m_MaxSkillLevel = MAX_LEVEL,
        UseFilter = true,
    }
end

local function command(id, name, icon) return skill(id, name, icon, "m_Tactical", "TC_") end
local function passive(id, name, icon) return skill(id, name, icon, "m_Passive", "BC_") end

m_OperatorSkillTable = {
    command(1001, "OPR_HALE", "RAISE"),
    command(1002, "OPR_JUNE", "HEAL"),
    command(1003, "OPR_SABLE", "STUN"),
    command(1004, "OPR_VIGIL", "EYE"),

    passive(2001, "STEADY_AIM", "STRIKE"),
    passive(2002, "WARM_COATS", "HEAL"),
    passive(2003, "SHORT_BREAKS", "CLOCK"),
    passive(2004, "GOOD_SHOES", "SPEED"),
    passive(2005, "LOUD_RADIO", "EYE"),
    passive(2006, "SECOND_WIND", "HEAL"),
}
