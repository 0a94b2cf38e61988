TRIM_POINT_TEMPLET = {}

for level = 1, 10 do
    local row = { TrimLevel = level, RecommendCombatPoint = 4000 + 2000 * level }
    for stage = 1, 3 do
        row["TrimMaxDamagePoint_" .. stage] = 200 * level
        row["TrimMaxTimePoint_" .. stage] = 100 * level
        row["TrimStageClearPoint_" .. stage] = 100 * level * stage
    end
    TRIM_POINT_TEMPLET[level] = row
end
