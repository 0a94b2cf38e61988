FIERCE_TEMPLET = {
    { FierceID = 1, m_OpenTag = "", m_GameDateStrID = "INTERVAL_THIS_WEEK", m_RewardDateStrID = "INTERVAL_NEXT_WEEK",
        PointRewardGroupID = 1, RankRewardGroupID = 1, DailyEnterLimit = 3, FierceBossGroupID_1 = 1, FierceBossGroupID_2 = 2,
        DailyRewardType_1 = "RT_MISC", DailyRewardID_1 = 1, DailyRewardCount_1 = 20000 },
}
