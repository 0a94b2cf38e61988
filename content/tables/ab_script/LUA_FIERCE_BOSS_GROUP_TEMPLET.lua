-- Each group is one boss at three levels.
FIERCE_GROUP_TEMPLET = {}

for group, dungeons in ipairs { { 3311, 3312, 3313 }, { 3321, 3322, 3323 } } do
    for level, dungeon in ipairs(dungeons) do
        table.insert(FIERCE_GROUP_TEMPLET, {
            FierceBossID = 10 * group + level,
            FierceBossGroupID = group,
            Level = level,
            OperationPower = 8000 * level,
            DungeonID = dungeon,
            StageReqItemID = 2,
            StageReqItemCount = 10 * level,
            BCondStrID_1 = "BC_FOG",
            BCondStrID_2 = "",
            BasePoint = 1000 * level,
            MaxDamagePoint = 3000 * level,
            MaxTimePoint = 1000 * level,
            UI_HellModeCheck = level == 3,
        })
    end
end
