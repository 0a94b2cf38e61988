-- The hidden options of relics, by slot. Each socket adds as much again as the one before it.
-- { stat, least and most of the first socket }; main stats count in shares, all others as they are.
local SLOTS = {
    { { "ATK", 0.01, 0.03, share = true }, { "CRITICAL_DAMAGE_RATE", 0.02, 0.05 }, { "DEF_PENETRATE_RATE", 0.01, 0.03 }, { "HYPER_SKILL_DAMAGE_RATE", 0.02, 0.05 } },
    { { "HP", 0.01, 0.03, share = true }, { "DAMAGE_REDUCE_RATE", 0.005, 0.015 }, { "BARRIER_REINFORCE_RATE", 0.02, 0.05 } },
    { { "HIT", 0.02, 0.05, share = true }, { "EVADE", 0.02, 0.05, share = true }, { "SKILL_COOL_TIME_REDUCE_RATE", 0.01, 0.02 } },
}

ITEM_EQUIP_POTENTIAL_OPTION = {}

for slot, options in ipairs(SLOTS) do
    for number, option in ipairs(options) do
        local stat, least, most = table.unpack(option)
        local row = {
            m_PotentialOptionGroupID = slot,
            OptionKey = slot * 100 + number,
            PrecisionWeightId = 1,
            Socket1_StatType = "NST_" .. stat,
        }
        for socket = 1, 3 do
            local column = option.share and "StatRate" or "Stat"
            row["Socket" .. socket .. "_Min" .. column] = least * socket
            row["Socket" .. socket .. "_Max" .. column] = most * socket
        end
        table.insert(ITEM_EQUIP_POTENTIAL_OPTION, row)
    end
end
