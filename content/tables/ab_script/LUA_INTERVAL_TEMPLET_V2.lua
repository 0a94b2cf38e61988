-- Periods that other tables name. The server hands them out at sign-in; every service region has the same dates here.
local REGIONS = { "", "_KOR", "_CHN", "_TWN", "_SEA", "_JPN", "_NAEU", "_GLOBAL" }

local function period(id, name, first, last)
    local row = { m_DateID = id, m_DateStrID = name }
    for _, region in ipairs(REGIONS) do
        row["m_DateStart" .. region] = first
        row["m_DateEnd" .. region] = last
    end
    return row
end

INTERVAL_TEMPLET = {
    period(1, "INTERVAL_PERMANENT", "2020-01-01 04:00:00", "2099-01-01 04:00:00"),
    { m_DateID = 2, m_DateStrID = "INTERVAL_MONTH_FIRST_HALF", m_RepeatDateStart = 1, m_RepeatDateEnd = 15 },
    { m_DateID = 3, m_DateStrID = "INTERVAL_MONTH_SECOND_HALF", m_RepeatDateStart = 15, m_RepeatDateEnd = 28 },
    { m_DateID = 4, m_DateStrID = "INTERVAL_MONTH", m_RepeatDateStart = 1, m_RepeatDateEnd = 28 },
}
