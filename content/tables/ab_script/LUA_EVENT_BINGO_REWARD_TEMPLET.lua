local CREDIT, QUARTZ, CONTRACT = 1, 101, 1001

EVENT_BINGO_REWARD_TEMPLET = {}

local function reward(type, value, item, count)
    table.insert(EVENT_BINGO_REWARD_TEMPLET, {
        m_BingoCompletRewardGroupID = 1, m_index = #EVENT_BINGO_REWARD_TEMPLET + 1, m_BingoCompletType = type, m_BingoCompletTypeValue = value,
        m_BingoCompletRewardType_1 = "RT_MISC", m_BingoCompletRewardID_1 = item, m_BingoCompletRewardValue_1 = count,
    })
end

-- Five rows, five columns, two diagonals.
for line = 1, 10 do reward("LINE_SINGLE", line, CREDIT, 3000) end
for line = 11, 12 do reward("LINE_SINGLE", line, QUARTZ, 50) end
reward("LINE_SET", 3, CONTRACT, 2)
reward("LINE_SET", 7, QUARTZ, 200)
reward("LINE_SET", 12, CONTRACT, 10)
