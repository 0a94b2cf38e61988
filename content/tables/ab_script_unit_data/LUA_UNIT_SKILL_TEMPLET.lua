-- The skills of all characters, a row for each level. The ids are the unit's id and the skill's number.

local TRAINING_DATA = 1018
local ADVANCED_TRAINING_DATA = 1019

-- The limit break that each level waits for.
local LIMIT_BREAKS = { 0, 0, 0, 0, 0, 1, 1, 2, 2, 3 }

local KINDS = {
    ATTACK = { slot = 1, type = "NST_ATTACK", item = TRAINING_DATA },
    PASSIVE = { slot = 2, type = "NST_PASSIVE", item = TRAINING_DATA },
    SPECIAL = { slot = 3, type = "NST_SKILL", cooldown = 12, item = TRAINING_DATA },
    HYPER = { slot = 4, type = "NST_HYPER", cooldown = 30, item = ADVANCED_TRAINING_DATA },
    LEADER = { slot = 5, type = "NST_LEADER", item = ADVANCED_TRAINING_DATA },
}

-- What the passive skill of a role raises by two percent a level.
local PASSIVES = {
    STRIKER = "NST_ATK", RANGER = "NST_HIT", DEFENDER = "NST_DEF", SNIPER = "NST_CRITICAL", SUPPORTER = "NST_HP", SIEGE = "NST_ATK", TOWER = "NST_HIT",
}

-- Whose basic attack is told in words of its own, with whatever else sets its unit apart.
local OWN_ATTACKS = {}
for name in ([[MAREN MAREN_LAST_TRAIN ILSE SUNA PIKE WREN BRASS_FOUR OLD_DOROTHY LUCAN_UNLIT NOOR VESPER MIRA BRAM SIGNE INES PHAROS ABEL NEEDLE COLM SILAS]]):gmatch("%S+") do
    OWN_ATTACKS[name] = true
end

-- What training adds to skills that are not, or not only, there for their damage: text, amount at level 1, and what a level adds.
-- The units' battle files and buffs have to say the same.
local GROWTHS = {
    HEAL = { "HEAL", 0, 6 },
    SUPPLY = { "SUPPLY", 0, 6 },
    DAMAGE_AND_HEAL = { "DAMAGE_AND_HEAL", 0, 6 },
    SHIELD = { "SHIELD", 0, 6 },
    GUARD = { "GUARD", 35, 2.6 },
    LAMP_POST = { "LAMP_POST", 0, 3 },
}
local GROWS = {
    ILSE_SPECIAL = "HEAL", ILSE_HYPER = "HEAL", MIRA_SPECIAL = "HEAL", MIRA_HYPER = "HEAL", LAZLO_SPECIAL = "HEAL", LAZLO_HYPER = "HEAL",
    COLM_SPECIAL = "HEAL", GRETA_SPECIAL = "SUPPLY", SILAS_HYPER = "DAMAGE_AND_HEAL", BRASS_FOUR_SPECIAL = "SHIELD",
    DARIO_SPECIAL = "GUARD", NOOR_SPECIAL = "GUARD", WICK_SPECIAL = "GUARD", OTTO_SPECIAL = "LAMP_POST",
}

m_UnitSkillTemplet = {}

local function skill(unitID, name, kindName, role, textKey)
    local kind = KINDS[kindName]
    for level = 1, #LIMIT_BREAKS do
        -- What a passive skill raises, in percent.
        local bonus = ({ PASSIVE = 2 * level, LEADER = level })[kindName]
        local row = {
            m_UnitSkillID = unitID * 10 + kind.slot,
            m_UnitSkillStrID = "SKILL_" .. name .. "_" .. kindName,
            m_Level = level,
            m_UnitSkillIcon = "SKILL_ICON_" .. role .. "_" .. kindName,
            m_SkillName = "SI_SKILL_" .. textKey .. "_NAME",
            m_SkillDesc = "SI_SKILL_" .. (kindName == "ATTACK" and OWN_ATTACKS[name] and name .. "_ATTACK" or kindName == "LEADER" and kindName or textKey)
                .. "_DESC" .. (bonus and "@@" .. bonus or ""),
            m_ZVM_SKILL_TYPE = kind.type,
            m_UnlockReqUpgrade = LIMIT_BREAKS[level],
            m_fCooltimeSecond = kind.cooldown,
            m_fEmpowerFactor = 1 + 0.06 * (level - 1),
        }
        if level > 1 then
            -- The first level says what the skill does, the others what they add to it.
            local growth = GROWTHS[GROWS[textKey]] or { "EMPOWER", 0, 6 }
            row.m_SkillDesc = bonus and "SI_SKILL_LEVEL_BONUS@@" .. bonus
                or "SI_SKILL_LEVEL_" .. growth[1] .. "@@" .. math.floor(growth[2] + growth[3] * (level - 1) + 0.5)
            row.m_UpgradeReqtemID_1 = kind.item
            row.m_UpgradeReqtemValue_1 = level * 2
        end
        if kindName == "PASSIVE" then
            row.m_ZVM_STAT_TYPE1 = PASSIVES[role]
            row.m_fStatRate1 = bonus / 100
        elseif kindName == "LEADER" then
            row.m_ZVM_STAT_TYPE1, row.m_fStatRate1 = "NST_ATK", bonus / 100
            row.m_ZVM_STAT_TYPE2, row.m_fStatRate2 = "NST_HP", bonus / 100
        end
        table.insert(m_UnitSkillTemplet, row)
    end
end

-- Characters of the two lower grades have no ultimate, and only rearmed ones lead.
local function character(unitID, name, role, hasHyper, isLeader)
    skill(unitID, name, "ATTACK", role, "ATTACK")
    skill(unitID, name, "PASSIVE", role, "PASSIVE_" .. PASSIVES[role]:sub(5))
    skill(unitID, name, "SPECIAL", role, name .. "_SPECIAL")
    if hasHyper then skill(unitID, name, "HYPER", role, name .. "_HYPER") end
    if isLeader then skill(unitID, name, "LEADER", role, name .. "_LEADER") end
end

character(1001, "MAREN", "STRIKER", true)
character(1002, "MAREN_LAST_TRAIN", "STRIKER", true, true)
character(1003, "TOBIN", "RANGER")
character(1004, "ILSE", "SUPPORTER", true)
character(1005, "DARIO", "DEFENDER")
character(1006, "SUNA", "SNIPER", true)
character(1007, "PIKE", "STRIKER")
character(1008, "WREN", "RANGER")
character(1009, "GRETA", "SUPPORTER")
character(1010, "BRASS_FOUR", "DEFENDER", true)
character(1011, "KITE", "RANGER")
character(1012, "OLD_DOROTHY", "SIEGE", true)
character(1013, "LUCAN", "STRIKER", true)
character(1014, "LUCAN_UNLIT", "STRIKER", true)
character(1015, "NOOR", "DEFENDER", true)
character(1016, "VESPER", "SNIPER", true)
character(1017, "HOB", "TOWER")
character(1018, "MIRA", "SUPPORTER", true)
character(1019, "CASS", "SIEGE")
character(1020, "OTTO", "STRIKER")
character(1021, "YUL", "RANGER", true)
character(1022, "BRAM", "DEFENDER")
character(1023, "ODA", "SNIPER")
character(1024, "SIGNE", "TOWER", true)
character(1025, "INES", "RANGER", true)
character(1026, "PHAROS", "SIEGE", true)
character(1027, "ABEL", "TOWER")
character(1028, "NEEDLE", "SNIPER")
character(1029, "COLM", "SUPPORTER")
character(1030, "EMMER", "STRIKER")
character(1031, "CHIME", "STRIKER")
character(1032, "AMBROSE", "RANGER")
character(1033, "JEM", "SIEGE")
character(1034, "CORDELIA", "RANGER", true)
character(1035, "DAGNY", "DEFENDER", true)
character(1036, "LAZLO", "SUPPORTER", true)
character(1037, "WICK", "DEFENDER")
character(1038, "ROZA", "TOWER", true)
character(1039, "NELL", "STRIKER", true)
character(1040, "SILAS", "SUPPORTER", true)
character(1041, "CINDERS", "RANGER")
