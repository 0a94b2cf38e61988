-- For each stage its dungeons, each for ten levels. The bands of a stage must follow each other from level 1.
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
        for band = 1, 6 do
            table.insert(TRIM_DUNGEON_TEMPLET, {
                TrimID = trim, TrimDungeonID = 10 * trim + stage, DungeonID = 34000 + trim * 100 + stage * 10 + band,
                TrimLevel_Low = 10 * band - 9, TrimLevel_High = 10 * band, TrimLevelBC = "BC_TRIM_DEPTH",
                TrimDungeonBC = { band >= 2 * stage - 1 and WEATHER[trim][stage] or nil },
                TrimBossFaceCard = "AB_UNIT_FACE_CARD@FACE_CARD_" .. boss,
            })
        end
    end
end
