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

-- Seasons of thirteen weeks, from Monday, 6 January 2025, for ten years. Their dates are fixed, since players' records hold season numbers.
local function seasonDate(season, day, hour)
    return os.date("!%Y-%m-%d %H:00:00", 1736121600 + ((season - 1) * 91 + day) * 86400 + hour * 3600)
end

for season = 1, 40 do
    table.insert(INTERVAL_TEMPLET, period(1000 + season, "INTERVAL_PVP_" .. season, seasonDate(season, 0, 4), seasonDate(season, 90, 22)))
    table.insert(INTERVAL_TEMPLET, period(1100 + season, "INTERVAL_PVP_RANKING_" .. season, seasonDate(season, 0, 4), seasonDate(season, 91, 4)))
    table.insert(INTERVAL_TEMPLET, period(1200 + season, "INTERVAL_GUILD_" .. season, seasonDate(season, 2, 4), seasonDate(season, 91, 4)))
end
