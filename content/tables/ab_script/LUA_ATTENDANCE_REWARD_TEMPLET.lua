ATTENDANCE_REWARD_TEMPLET = {}

-- The days of a week are { item, count }; each further week gives half as much again.
local function weeks(group, count, days)
    for day = 1, 7 * count do
        local item, amount = table.unpack(days[(day - 1) % 7 + 1])
        table.insert(ATTENDANCE_REWARD_TEMPLET, {
            m_RewardGroup = group, m_LoginDate = day, m_RewardType = "RT_MISC", m_RewardID = item, m_RewardStrID = "",
            m_RewardValue = amount + amount * ((day - 1) // 7) // 2, m_MailTitle = "SI_ATTENDANCE_MAIL_TITLE", m_MailDesc = "SI_ATTENDANCE_MAIL_DESC",
        })
    end
end

weeks(1, 4, { { 1, 5000 }, { 2, 100 }, { 1018, 4 }, { 1031, 4 }, { 3, 20 }, { 1001, 2 }, { 101, 60 } })
weeks(2, 1, { { 101, 200 }, { 1, 10000 }, { 1001, 5 }, { 2002, 1 }, { 1019, 5 }, { 2, 500 }, { 1021, 1 } })
weeks(3, 1, { { 2, 300 }, { 1018, 10 }, { 1, 50000 }, { 1001, 3 }, { 1032, 3 }, { 101, 200 }, { 1021, 1 } })
