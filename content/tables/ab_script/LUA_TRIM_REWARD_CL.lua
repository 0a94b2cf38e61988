TRIM_REWARD_TEMPLET = {}

for level = 1, 10 do
    TRIM_REWARD_TEMPLET[level] = {
        TrimID = 1, TrimLevel = level, m_RewardCredit_Min = 5000 * level, m_RewardGroupID_1 = 2, m_RewardGroupID_2 = level <= 5 and 3 or 4,
        FirstClearRewardType = "RT_MISC", FirstClearRewardID = 101, FirstClearRewardValue = 20 * level,
    }
end
