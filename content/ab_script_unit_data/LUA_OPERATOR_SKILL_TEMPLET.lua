-- The skills of operators: a command that is each one's own, and sub skills that can pass from one to another.
-- Commands stand in LUA_TACTICAL_COMMAND_TEMPLET, what sub skills do in LUA_BATTLE_CONDITION_TEMPLET, both under the name here.
local MAX_LEVEL = 8

local function skill(id, name, kind, target)
    return {
        m_OperSkillID = id,
        m_OperSkillStrID = "OPR_SKILL_" .. name,
        m_OperSkillNameStrID = "SI_OPR_SKILL_" .. name .. "_NAME",
        m_OperSkillDescStrID = "SI_OPR_SKILL_" .. name .. "_DESC",
        m_OperSkillIcon = "OPR_SKILL_" .. name,
        m_OperSkillType = kind,
        m_OperSkillTarget = target .. name,
        m_MaxSkillLevel = MAX_LEVEL,
        UseFilter = true,
    }
end

local function command(id, name) return skill(id, name, "m_Tactical", "TC_") end
local function passive(id, name) return skill(id, name, "m_Passive", "BC_") end

m_OperatorSkillTable = {
    command(1001, "OPR_HALE"),
    command(1002, "OPR_JUNE"),
    command(1003, "OPR_SABLE"),
    command(1004, "OPR_VIGIL"),

    passive(2001, "STEADY_AIM"),
    passive(2002, "WARM_COATS"),
    passive(2003, "SHORT_BREAKS"),
    passive(2004, "GOOD_SHOES"),
    passive(2005, "LOUD_RADIO"),
    passive(2006, "SECOND_WIND"),
}
