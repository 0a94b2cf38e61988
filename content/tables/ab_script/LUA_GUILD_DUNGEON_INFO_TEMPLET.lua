-- The dungeons of each arena, by level. Each arena has its own group of artifacts.
GUILD_DUNGEON_INFO_TEMPLET = {}

for arena, dungeons in ipairs { { 1102, 1106 }, { 1103, 1107 }, { 1104, 1109 }, { 2101, 3101 } } do
    for level, dungeon in ipairs(dungeons) do
        table.insert(GUILD_DUNGEON_INFO_TEMPLET, {
            m_SeasonDungeonGroup = 1,
            m_StageArenaIndex = arena,
            m_StageLevelIndex = level,
            m_SeasonDungeonID = dungeon,
            m_StageRewardArtifactGroup = arena,
        })
    end
end
