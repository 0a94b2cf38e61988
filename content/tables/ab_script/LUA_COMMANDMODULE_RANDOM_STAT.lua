-- What the slots of command modules give: slot, module, and whether it is for all units (1) or for some (2).
-- { stat, kind, least, most, step } for the first module and all units
local SLOTS = {
    { { "ATK", "Factor", 0.01, 0.03, 0.005 }, { "CRITICAL", "Factor", 0.02, 0.04, 0.005 }, { "SKILL_DAMAGE_RATE", "Value", 0.01, 0.03, 0.005 } },
    { { "HP", "Factor", 0.01, 0.03, 0.005 }, { "DEF", "Factor", 0.02, 0.04, 0.005 }, { "CC_RESIST_RATE", "Value", 0.01, 0.03, 0.005 } },
}

COMMANDMODULE_RANDOM_STAT = {}

for slot, stats in ipairs(SLOTS) do
    for module = 1, 3 do
        for reach = 1, 2 do
            for _, stat in ipairs(stats) do
                local name, kind, least, most, step = table.unpack(stat)
                table.insert(COMMANDMODULE_RANDOM_STAT, {
                    StatGroupID = slot * 100 + module * 10 + reach,
                    StatType = "NST_" .. name,
                    ["MinStat" .. kind] = least * module * reach,
                    ["MaxStat" .. kind] = most * module * reach,
                    ["Stat" .. kind .. "Control"] = step,
                })
            end
        end
    end
end
