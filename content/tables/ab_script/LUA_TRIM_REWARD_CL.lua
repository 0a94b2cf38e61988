TRIM_REWARD_TEMPLET = {}

-- Three squads are away for a night, of a company that has long been through the story: also the first levels have to be worth that.
local QUARTZ, SET_NEEDLE = 101, 1035
local HARBOUR_FINDS, GOOD_GEAR, FINE_GEAR, RARE_FINDS = 2, 4, 5, 6

for trim = 1, 3 do
    for level = 1, 60 do
        table.insert(TRIM_REWARD_TEMPLET, {
            TrimID = trim, TrimLevel = level, m_RewardCredit_Min = 15000 + 1000 * level,
            FirstClearRewardType = "RT_MISC", FirstClearRewardID = QUARTZ, FirstClearRewardValue = level % 10 == 0 and 300 or 50,
            FixRewardType = "RT_MISC", FixRewardID = SET_NEEDLE,
            m_RewardGroupID_1 = level <= 15 and HARBOUR_FINDS or RARE_FINDS,
            m_RewardGroupID_2 = level <= 20 and GOOD_GEAR or FINE_GEAR,
        })
    end
end
