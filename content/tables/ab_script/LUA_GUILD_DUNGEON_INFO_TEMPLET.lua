-- The dungeons of each arena: the second is for the later half of a season. Each has artifacts of its own, whose group has the number of the dungeon.
GUILD_DUNGEON_INFO_TEMPLET = {}

for arena = 1, 4 do
    for level = 1, 2 do
        local number = arena + 4 * (level - 1)
        table.insert(GUILD_DUNGEON_INFO_TEMPLET, {
            m_SeasonDungeonGroup = 1,
            m_StageArenaIndex = arena,
            m_StageLevelIndex = level,
            m_SeasonDungeonID = 3600 + number,
            m_StageRewardArtifactGroup = number,
        })
    end
end
