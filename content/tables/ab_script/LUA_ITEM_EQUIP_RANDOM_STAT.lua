-- The stats that equipment may roll beside its main one. A group is one slot, tier and sub stat: 231 is slot 2, tier 3, the first.
-- Rates are shares of the stat. Values of the six main stats are whole numbers, all others parts of one.
local rate, value = "Rate", "Value"

-- { stat, kind, least and most at tier 1 }
local SLOTS = {
    { -- Weapons
        { { "ATK", rate, 0.01, 0.025 }, { "CRITICAL", value, 8, 20 }, { "HIT", value, 8, 20 }, { "ATTACK_SPEED_RATE", value, 0.005, 0.015 } },
        { { "CRITICAL_DAMAGE_RATE", value, 0.02, 0.05 }, { "SKILL_DAMAGE_RATE", value, 0.01, 0.03 }, { "MOVE_TYPE_AIR_DAMAGE_RATE", value, 0.01, 0.03 },
          { "MOVE_TYPE_LAND_DAMAGE_RATE", value, 0.01, 0.03 } },
    },
    { -- Defence
        { { "HP", rate, 0.01, 0.03 }, { "DEF", value, 8, 20 }, { "EVADE", value, 8, 20 }, { "CRITICAL_DAMAGE_RESIST_RATE", value, 0.01, 0.03 } },
        { { "DAMAGE_REDUCE_RATE", value, 0.005, 0.01 }, { "UNIT_TYPE_CORRUPTED_DAMAGE_REDUCE_RATE", value, 0.01, 0.03 },
          { "UNIT_TYPE_REPLACER_DAMAGE_REDUCE_RATE", value, 0.01, 0.03 }, { "SHORT_RANGE_DAMAGE_REDUCE_RATE", value, 0.01, 0.03 } },
    },
    { -- Accessories
        { { "ATK", rate, 0.01, 0.02 }, { "HP", rate, 0.01, 0.02 }, { "DEF", rate, 0.01, 0.03 }, { "CRITICAL", rate, 0.01, 0.03 } },
        { { "SKILL_COOL_TIME_REDUCE_RATE", value, 0.005, 0.015 }, { "MOVE_SPEED_RATE", value, 0.01, 0.03 }, { "CC_RESIST_RATE", value, 0.01, 0.03 },
          { "HEAL_RATE", value, 0.01, 0.03 } },
    },
}

ITEM_EQUIP_RANDOM_STAT = {}

for slot, lines in ipairs(SLOTS) do
    for tier = 1, 5 do
        for line, stats in ipairs(lines) do
            for _, stat in ipairs(stats) do
                local name, kind, least, most = table.unpack(stat)
                table.insert(ITEM_EQUIP_RANDOM_STAT, {
                    m_StatGroupID = slot * 100 + tier * 10 + line,
                    m_StatType = "NST_" .. name,
                    ["m_MinStat" .. kind] = least * tier,
                    ["m_MaxStat" .. kind] = most * tier,
                })
            end
        end
    end
end
