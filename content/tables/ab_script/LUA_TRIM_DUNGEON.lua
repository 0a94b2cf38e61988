-- For each stage its dungeon at levels 1 to 5 and at 6 to 10. The bands of a stage must follow each other from level 1.
TRIM_DUNGEON_TEMPLET = {}

for stage, dungeons in ipairs { { 1103, 1107 }, { 1104, 1109 }, { 1105, 1110 } } do
    for band, dungeon in ipairs(dungeons) do
        table.insert(TRIM_DUNGEON_TEMPLET, {
            TrimID = 1, TrimDungeonID = 10 + stage, DungeonID = dungeon, TrimLevel_Low = 5 * band - 4, TrimLevel_High = 5 * band,
            TrimLevelBC = "BC_FOG", TrimDungeonBC = {},
        })
    end
end
