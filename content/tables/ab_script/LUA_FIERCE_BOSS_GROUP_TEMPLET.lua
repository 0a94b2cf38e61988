-- Each group is one boss at three levels. The third is its nightmare form, against which players may choose penalties.
FIERCE_GROUP_TEMPLET = {}

-- Rows are { boss, weather from the second level on, whom its place suits, where its picture stands }.
for group, boss in ipairs {
    { "DROWNED_DIVER", "HIGH_TIDE", "HOME_GROUND" },
    { "NIGHT_CRANE", "GALE", "HIGH_GROUND" },
    { "FIGUREHEAD", "THUNDERSTORM", "HOME_GROUND" },
    { "LAMP_WHALE", "HEAT_WAVE", "OWN_TOOLS" },
    { "CHANDELIER", "BLACKOUT", "HOUSE_RULES" },
} do
    for level = 1, 3 do
        table.insert(FIERCE_GROUP_TEMPLET, {
            FierceBossID = 10 * group + level,
            FierceBossGroupID = group,
            Level = level,
            OperationPower = 2200 + 580 * ({ 30, 62, 78 })[level],
            DungeonID = 3300 + 10 * group + level,
            StageReqItemID = 2,
            StageReqItemCount = 10 * level,
            BCondStrID_1 = "BC_" .. boss[3],
            BCondStrID_2 = level > 1 and "BC_" .. boss[2] or "",
            BasePoint = 1000 * level,
            MaxDamagePoint = 3000 * level,
            MaxTimePoint = 1000 * level,
            UI_HellModeCheck = level == 3,
            UI_BossFaceCard = "FACE_CARD_" .. boss[1],
            UI_BossFaceSlot = "CHALLENGE_" .. boss[1],
            UI_BossDesc = "SI_DUNGEON_BOSS_" .. boss[1] .. "_DESC",
            UI_BossPrefabPos = boss[4] or "0,0",
            UI_BossPrefabScale = 1,
        })
    end
end
