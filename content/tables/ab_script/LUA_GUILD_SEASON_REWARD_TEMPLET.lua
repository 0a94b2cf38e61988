local CREDIT, WELFARE_POINT, QUARTZ = 1, 23, 101

-- Within a category the steps must rise.
local function step(category, reached, item, count)
    return {
        m_SeasonRewardGroup = 1,
        m_RewardCategory = category,
        m_RewardCountValue = reached,
        m_RewardItemType = "RT_MISC",
        m_RewardItemID = item,
        m_RewardItemValue = count,
    }
end

-- A season has 13 sessions, with four fights each and some 3000 points for a good one against the boss.
GUILD_SEASON_REWARD_TEMPLET = {
    step("DUNGEON_TRY", 4, WELFARE_POINT, 50),
    step("DUNGEON_TRY", 12, CREDIT, 100000),
    step("DUNGEON_TRY", 20, WELFARE_POINT, 150),
    step("DUNGEON_TRY", 30, QUARTZ, 100),
    step("DUNGEON_TRY", 40, QUARTZ, 200),
    step("RANK", 2000, QUARTZ, 50),
    step("RANK", 8000, CREDIT, 200000),
    step("RANK", 16000, QUARTZ, 100),
    step("RANK", 26000, WELFARE_POINT, 300),
    step("RANK", 38000, QUARTZ, 300),
}
