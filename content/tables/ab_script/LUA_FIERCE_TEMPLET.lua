-- Three of the five bosses come each season, never the same three twice in a row.
FIERCE_TEMPLET = {}

local function boss(number) return number % 5 + 1 end

for season = 1, Seasons(14) do
    FIERCE_TEMPLET[season] = {
        FierceID = season, m_OpenTag = "",
        m_GameDateStrID = "INTERVAL_FIERCE_" .. season, m_RewardDateStrID = "INTERVAL_FIERCE_REWARD_" .. season,
        PointRewardGroupID = 1, RankRewardGroupID = 1, DailyEnterLimit = 3,
        FierceBossGroupID_1 = boss(season), FierceBossGroupID_2 = boss(season + 1), FierceBossGroupID_3 = boss(season + 3),
        DailyRewardType_1 = "RT_MISC", DailyRewardID_1 = 1, DailyRewardCount_1 = 20000,
        DailyRewardType_2 = "RT_MISC", DailyRewardID_2 = 27, DailyRewardCount_2 = 10,
    }
end
