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
    -- So far away that screens say "until further notice" in place of the days.
    period(20, "INTERVAL_ENDLESS", "2020-01-01 04:00:00", "2199-01-01 04:00:00"),
}

-- The season passes take turns, a month each. The next one's dates are known before it begins, so it follows without a new sign-in.
-- Another number changes whose turn it is, also in the month that runs: who has bought its Core Pass would lose the rest of it.
local PASSES = 3
local year, month = Month(0):match("(%d+)-(%d+)")
for pass = 1, PASSES do
    local wait = (pass - year * 12 - month) % PASSES
    table.insert(INTERVAL_TEMPLET, period(10 + pass, "INTERVAL_PASS_" .. pass, Month(wait), Month(wait + 1)))
end

local FIRST_MONDAY = 1736121600 -- 6 January 2025

-- So do the shop's offers of the week: an open shop shows the next one as it begins.
local OFFERS = 2
local monday = { Week(0):match("(%d+)-(%d+)-(%d+)") }
local week = (os.time { year = monday[1], month = monday[2], day = monday[3] + 3 } - FIRST_MONDAY) // 604800
for offer = 1, OFFERS do
    local wait = (offer - week) % OFFERS
    table.insert(INTERVAL_TEMPLET, period(30 + offer, "INTERVAL_OFFER_" .. offer, Week(wait), Week(wait + 1)))
end

-- Seasons of so many days from that Monday, for ten years. Their dates are fixed, since players' records hold season numbers.
local YEARS = 10

local function seasons(length, add, years)
    for season = 1, (years or YEARS) * 364 // length do
        add(season, function(day, hour, minute)
            local seconds = ((season - 1) * length + day) * 86400 + hour * 3600 + (minute or 0) * 60
            return os.date("!%Y-%m-%d %H:%M:00", FIRST_MONDAY + seconds)
        end)
    end
end

local function add(id, name, first, last) table.insert(INTERVAL_TEMPLET, period(id, name, first, last)) end

seasons(91, function(season, date)
    add(1000 + season, "INTERVAL_PVP_" .. season, date(0, 4), date(90, 22))
    add(1100 + season, "INTERVAL_PVP_RANKING_" .. season, date(0, 4), date(91, 4))
end)

-- Those of the guilds go on for as long as anything does.
seasons(91, function(season, date) add(1200 + season, "INTERVAL_GUILD_" .. season, date(2, 4), date(91, 4)) end, 74)

seasons(28, function(season, date) add(2000 + season, "INTERVAL_RAID_" .. season, date(0, 4), date(28, 4)) end)

-- The boss battle is fought for thirteen days; on the fourteenth its rewards are collected.
seasons(14, function(season, date)
    add(3000 + season, "INTERVAL_FIERCE_" .. season, date(0, 4), date(13, 4))
    add(4000 + season, "INTERVAL_FIERCE_REWARD_" .. season, date(13, 4), date(14, 3, 30))
    add(5000 + season, "INTERVAL_TRIM_" .. season, date(0, 4), date(14, 4))
end)
