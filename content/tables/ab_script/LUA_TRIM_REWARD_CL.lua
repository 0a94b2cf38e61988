TRIM_REWARD_TEMPLET = {}

local STREET_FINDS, HARBOUR_FINDS, PLAIN_GEAR, GOOD_GEAR, FINE_GEAR, RARE_FINDS = 1, 2, 3, 4, 5, 6

for trim = 1, 3 do
    for level = 1, 60 do
        table.insert(TRIM_REWARD_TEMPLET, {
            TrimID = trim, TrimLevel = level, m_RewardCredit_Min = 4000 + 1000 * level,
            FirstClearRewardType = "RT_MISC", FirstClearRewardID = 101, FirstClearRewardValue = level % 10 == 0 and 200 or 20,
            FixRewardType = "RT_MISC", FixRewardID = 1013,
            m_RewardGroupID_1 = level <= 15 and STREET_FINDS or level <= 35 and HARBOUR_FINDS or RARE_FINDS,
            m_RewardGroupID_2 = level <= 15 and PLAIN_GEAR or level <= 40 and GOOD_GEAR or FINE_GEAR,
        })
    end
end
