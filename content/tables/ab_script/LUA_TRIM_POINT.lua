TRIM_POINT_TEMPLET = {}

for level = 1, 60 do
    -- What a dungeon of level 25 advises at first, and one of level 75 at last. Squads of that power have to do.
    local row = { TrimLevel = level, RecommendCombatPoint = 100 * ((2200 + 580 * (25 + level * 10 // 12)) // 100) }
    for stage = 1, 3 do
        row["TrimMaxDamagePoint_" .. stage] = 400 + 80 * level
        row["TrimMaxTimePoint_" .. stage] = 200 + 40 * level
        row["TrimStageClearPoint_" .. stage] = 200 + 20 * level * stage
    end
    TRIM_POINT_TEMPLET[level] = row
end
