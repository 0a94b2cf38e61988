-- For each stage its dungeons, each for two levels. The bands of a stage must follow each other from level 1.
TRIM_DUNGEON_TEMPLET = {}

local BOSSES = {
    { "TOLL_KEEPER", "SHIP_ANVIL", "NIGHT_MAYOR" },
    { "PHAROS", "FIGUREHEAD", "DROWNED_DIVER" },
    { "LUCAN_UNLIT", "NIGHT_CRANE", "CHANDELIER" },
}

-- What lies over each stage: the first from the start, the second from level 21 on, the third from level 41 on.
local WEATHER = { { "BC_FOG", "BC_BLACKOUT", "BC_RAIN" }, { "BC_RAIN", "BC_FOG", "BC_BLACKOUT" }, { "BC_BLACKOUT", "BC_RAIN", "BC_FOG" } }

for trim, bosses in ipairs(BOSSES) do
    for stage, boss in ipairs(bosses) do
        for step = 0, 29 do
            local ten = step // 5 + 1
            table.insert(TRIM_DUNGEON_TEMPLET, {
                TrimID = trim, TrimDungeonID = 10 * trim + stage, DungeonID = 34000 + step % 5 * 1000 + trim * 100 + stage * 10 + ten,
                TrimLevel_Low = 2 * step + 1, TrimLevel_High = 2 * step + 2, TrimLevelBC = "BC_TRIM_DEPTH",
                TrimDungeonBC = { ten >= 2 * stage - 1 and WEATHER[trim][stage] or nil },
                TrimBossFaceCard = "AB_UNIT_FACE_CARD@FACE_CARD_" .. boss,
            })
        end
    end
end
