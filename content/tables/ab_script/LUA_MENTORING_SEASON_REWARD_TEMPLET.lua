local QUARTZ, CONTRACT, TEA_ROUND = 101, 1001, 3102

local function reward(mentees, item, count)
    return { m_RewardGroupID = 1, m_InviteSuccessRequireCnt = mentees, m_RewardType = "RT_MISC", m_RewardID = item, m_RewardValue = count }
end

MENTORING_SEASON_REWARD_TEMPLET = {
    reward(1, QUARTZ, 100),
    reward(3, CONTRACT, 5),
    reward(5, TEA_ROUND, 1),
    reward(10, QUARTZ, 500),
    reward(20, CONTRACT, 20),
}
