FIERCE_TEMPLET = {}

for season = 1, 260 do
    FIERCE_TEMPLET[season] = {
        FierceID = season, m_OpenTag = "",
        m_GameDateStrID = "INTERVAL_FIERCE_" .. season, m_RewardDateStrID = "INTERVAL_FIERCE_REWARD_" .. season,
        PointRewardGroupID = 1, RankRewardGroupID = 1, DailyEnterLimit = 3, FierceBossGroupID_1 = 1, FierceBossGroupID_2 = 2,
        DailyRewardType_1 = "RT_MISC", DailyRewardID_1 = 1, DailyRewardCount_1 = 20000,
    }
end
