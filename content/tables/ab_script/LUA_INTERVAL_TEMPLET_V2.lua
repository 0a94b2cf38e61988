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
    period(5, "INTERVAL_THIS_WEEK", Week(0), Week(1)),
    period(6, "INTERVAL_THIS_MONTH", Month(0), Month(1)),
    period(7, "INTERVAL_LAST_MONTH", Month(-1), Month(0)),
    period(8, "INTERVAL_NEXT_MONTH", Month(1), Month(2)),
    period(9, "INTERVAL_LAST_WEEK", Week(-1), Week(0)),
    period(10, "INTERVAL_NEXT_WEEK", Week(1), Week(2)),
}
