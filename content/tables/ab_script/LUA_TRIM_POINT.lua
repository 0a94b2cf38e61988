TRIM_POINT_TEMPLET = {}

for level = 1, 60 do
    -- As strong as the dungeon advises, which has the level 26 at first and 76 at last.
    local row = { TrimLevel = level, RecommendCombatPoint = 100 * ((2200 + 580 * (25 + level * 10 // 12)) // 100) }
    for stage = 1, 3 do
        row["TrimMaxDamagePoint_" .. stage] = 400 + 80 * level
        row["TrimMaxTimePoint_" .. stage] = 200 + 40 * level
        row["TrimStageClearPoint_" .. stage] = 200 + 20 * level * stage
    end
    TRIM_POINT_TEMPLET[level] = row
end
