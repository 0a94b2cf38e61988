-- How much a stat is worth to each role when the game chooses equipment by itself, in twentieths of the piece's main stat: worth more,
-- two lucky options would outweigh a higher tier or ten enchantments. What does not stand here is worth nothing.
local ROLES = { "STRIKER", "RANGER", "DEFENDER", "SNIPER", "SUPPORTER", "SIEGE", "TOWER" }

local WEIGHTS = {
    --                                        STR RNG DEF SNP SUP SGE TWR
    ATK                                    = { 10, 10,  3, 10,  6, 10,  8 },
    HP                                     = {  6,  4, 10,  2,  7,  5,  9 },
    DEF                                    = {  4,  3, 10,  2,  5,  4,  8 },
    CRITICAL                               = {  7,  8,  1, 10,  2,  4,  5 },
    HIT                                    = {  6,  8,  3,  9,  3,  7,  8 },
    EVADE                                  = {  5,  6,  3,  5,  6,  1,  1 },
    CRITICAL_DAMAGE_RATE                   = {  7,  7,  1, 10,  1,  4,  5 },
    SKILL_DAMAGE_RATE                      = {  6,  6,  2,  8,  5,  7,  5 },
    ATTACK_SPEED_RATE                      = {  7,  8,  2,  6,  3,  5,  7 },
    SKILL_COOL_TIME_REDUCE_RATE            = {  5,  5,  6,  6, 10,  6,  4 },
    DAMAGE_REDUCE_RATE                     = {  4,  3, 10,  2,  5,  4,  8 },
    CRITICAL_DAMAGE_RESIST_RATE            = {  2,  2,  6,  1,  3,  2,  5 },
    SHORT_RANGE_DAMAGE_REDUCE_RATE         = {  4,  3, 10,  2,  5,  4,  8 },
    UNIT_TYPE_CORRUPTED_DAMAGE_REDUCE_RATE = {  3,  2,  8,  1,  4,  3,  6 },
    UNIT_TYPE_REPLACER_DAMAGE_REDUCE_RATE  = {  3,  2,  8,  1,  4,  3,  6 },
    MOVE_TYPE_LAND_DAMAGE_RATE             = {  6,  5,  2,  8,  3,  7,  4 },
    MOVE_TYPE_AIR_DAMAGE_RATE              = {  1,  4,  1,  3,  1,  1,  5 },
    CC_RESIST_RATE                         = {  3,  2,  5,  2,  3,  2,  4 },
    HEAL_RATE                              = {  0,  0,  0,  0, 10,  0,  0 },
    MOVE_SPEED_RATE                        = {  3,  2,  2,  1,  3,  2,  0 },
}

EQUIP_AUTO_WEIGHT = {}

for stat, weights in pairs(WEIGHTS) do
    local row = { m_OptionWeight = "NST_" .. stat, NURT_INVALID = 0.05 }
    for i, role in ipairs(ROLES) do row["NURT_" .. role] = weights[i] / 20 end
    table.insert(EQUIP_AUTO_WEIGHT, row)
end
