local CREDITS, WELFARE_POINT, QUARTZ = 1, 23, 101

local function always(item, count)
    return { m_RewardCond = "ATTENDANCE_GUILD_GENERAL", m_RewardType = "RT_MISC", m_RewardID = item, m_RewardValue = count }
end

-- For so many members who looked in the day before. Only the highest step that was reached pays.
local function after(members, item, count)
    local row = always(item, count)
    row.m_RewardCond, row.m_RewardCondValue = "ATEENDANCE_GUILD_MEMBER_CNT", members
    return row
end

GUILD_ATTENDANCE_TEMPLET = {
    always(CREDITS, 10000),
    always(WELFARE_POINT, 10),
    after(5, QUARTZ, 5),
    after(10, QUARTZ, 10),
    after(20, QUARTZ, 20),
}
