local WELFARE_POINT, QUARTZ = 23, 101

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

GUILD_SEASON_REWARD_TEMPLET = {
    step("DUNGEON_TRY", 5, WELFARE_POINT, 50),
    step("DUNGEON_TRY", 15, WELFARE_POINT, 100),
    step("DUNGEON_TRY", 40, QUARTZ, 100),
    step("RANK", 3000, QUARTZ, 50),
    step("RANK", 15000, QUARTZ, 100),
    step("RANK", 50000, QUARTZ, 300),
}
