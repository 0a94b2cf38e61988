-- How the stat guide explains each stat. Categories are { page, name, stats }, one for each page; the equipment filter offers the stats
-- marked so, which are all that a piece can roll.
local FILTER = true

local CATEGORIES = {
    { "STANDARD", "BASIC", {
        { "HP", FILTER }, { "ATK", FILTER }, { "DEF", FILTER }, { "CRITICAL", FILTER }, { "HIT", FILTER }, { "EVADE", FILTER },
        { "MOVE_SPEED_RATE", FILTER }, { "ATTACK_SPEED_RATE", FILTER }, { "SKILL_COOL_TIME_REDUCE_RATE", FILTER },
    } },
    { "UNIT_TYPE", "AGAINST_STYLES", {
        { "UNIT_TYPE_COUNTER_DAMAGE_RATE" }, { "UNIT_TYPE_COUNTER_DAMAGE_REDUCE_RATE" },
        { "UNIT_TYPE_SOLDIER_DAMAGE_RATE" }, { "UNIT_TYPE_SOLDIER_DAMAGE_REDUCE_RATE" },
        { "UNIT_TYPE_MECHANIC_DAMAGE_RATE" }, { "UNIT_TYPE_MECHANIC_DAMAGE_REDUCE_RATE" },
        { "UNIT_TYPE_CORRUPTED_DAMAGE_RATE" }, { "UNIT_TYPE_CORRUPTED_DAMAGE_REDUCE_RATE", FILTER },
        { "UNIT_TYPE_REPLACER_DAMAGE_RATE" }, { "UNIT_TYPE_REPLACER_DAMAGE_REDUCE_RATE", FILTER },
    } },
    { "CLASS_DMG", "AGAINST_ROLES", {
        { "ROLE_TYPE_STRIKER_DAMAGE_RATE" }, { "ROLE_TYPE_STRIKER_DAMAGE_REDUCE_RATE" },
        { "ROLE_TYPE_RANGER_DAMAGE_RATE" }, { "ROLE_TYPE_RANGER_DAMAGE_REDUCE_RATE" },
        { "ROLE_TYPE_DEFFENDER_DAMAGE_RATE" }, { "ROLE_TYPE_DEFFENDER_DAMAGE_REDUCE_RATE" },
        { "ROLE_TYPE_SNIPER_DAMAGE_RATE" }, { "ROLE_TYPE_SNIPER_DAMAGE_REDUCE_RATE" },
    } },
    { "MOVE_TYPE", "AGAINST_MOVEMENT", {
        { "MOVE_TYPE_LAND_DAMAGE_RATE", FILTER }, { "MOVE_TYPE_LAND_DAMAGE_REDUCE_RATE" },
        { "MOVE_TYPE_AIR_DAMAGE_RATE", FILTER }, { "MOVE_TYPE_AIR_DAMAGE_REDUCE_RATE" },
    } },
    { "SKILL_TYPE", "SKILLS", {
        { "SKILL_DAMAGE_RATE", FILTER }, { "SKILL_DAMAGE_REDUCE_RATE" },
        { "HYPER_SKILL_DAMAGE_RATE" }, { "HYPER_SKILL_DAMAGE_REDUCE_RATE" },
    } },
    { "ADDITIONAL", "ADDITIONAL", {
        { "CRITICAL_DAMAGE_RATE", FILTER }, { "CRITICAL_RESIST" }, { "CRITICAL_DAMAGE_RESIST_RATE", FILTER },
        { "DAMAGE_REDUCE_RATE", FILTER }, { "CC_RESIST_RATE", FILTER }, { "DEF_PENETRATE_RATE" }, { "BARRIER_REINFORCE_RATE" },
        { "HEAL_RATE", FILTER }, { "HEAL_REDUCE_RATE" }, { "HP_REGEN_RATE" },
        { "SHORT_RANGE_DAMAGE_REDUCE_RATE", FILTER }, { "LONG_RANGE_DAMAGE_REDUCE_RATE" },
    } },
}

STAT_INFO_TEMPLET = {}

for order, category in ipairs(CATEGORIES) do
    for _, stat in ipairs(category[3]) do
        table.insert(STAT_INFO_TEMPLET, {
            index = #STAT_INFO_TEMPLET + 1,
            Category_Order_List = order,
            Category_Type = category[1],
            Stat_Category_Name = "SI_STAT_CATEGORY_" .. category[2],
            Stat_ID = "NST_" .. stat[1],
            Stat_Name = "SI_STAT_" .. stat[1],
            Stat_Desc = "SI_STAT_" .. stat[1] .. "_DESC",
            UseFilter = stat[2] or false,
        })
    end
end
