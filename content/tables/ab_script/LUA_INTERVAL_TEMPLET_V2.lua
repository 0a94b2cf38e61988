-- Periods that other tables name. The server hands them out at sign-in; every service region has the same dates here.
local STARTS, ENDS = {}, {}
for i, region in ipairs { "", "_KOR", "_CHN", "_TWN", "_SEA", "_JPN", "_NAEU", "_GLOBAL" } do
    STARTS[i], ENDS[i] = "m_DateStart" .. region, "m_DateEnd" .. region
end

local function period(name, first, last)
    local row = { m_DateStrID = name }
    for i = 1, #STARTS do row[STARTS[i]], row[ENDS[i]] = first, last end
    return row
end

INTERVAL_TEMPLET = {
    period("INTERVAL_PERMANENT", "2020-01-01 04:00:00", "2099-01-01 04:00:00"),
    { m_DateStrID = "INTERVAL_MONTH_FIRST_HALF", m_RepeatDateStart = 1, m_RepeatDateEnd = 15 },
    { m_DateStrID = "INTERVAL_MONTH_SECOND_HALF", m_RepeatDateStart = 15, m_RepeatDateEnd = 28 },
    { m_DateStrID = "INTERVAL_MONTH", m_RepeatDateStart = 1, m_RepeatDateEnd = 28 },
    period("INTERVAL_THIS_WEEK", Week(0), Week(1)),
    period("INTERVAL_THIS_MONTH", Month(0), Month(1)),
    period("INTERVAL_LAST_MONTH", Month(-1), Month(0)),
    period("INTERVAL_NEXT_MONTH", Month(1), Month(2)),
    period("INTERVAL_LAST_WEEK", Week(-1), Week(0)),
    period("INTERVAL_NEXT_WEEK", Week(1), Week(2)),
    -- So far away that screens say "until further notice" in place of the days.
    period("INTERVAL_ENDLESS", "2020-01-01 04:00:00", "2199-01-01 04:00:00"),
}

local function add(name, first, last) table.insert(INTERVAL_TEMPLET, period(name, first, last)) end

-- A month belongs to the season pass that has waited longest since its first one, given here. A new pass goes to the end, with a month that
-- is still to come: in the one that runs, whoever has bought the Core Pass would lose the rest of it.
local PASSES = { "2000-01", "2000-02", "2000-03" }

local function number(date)
    local year, month = date:match("(%d+)-(%d+)")
    return year * 12 + month
end

-- The next turn's dates are known before it begins, so it follows without a new sign-in.
local now, month, turns, dated = number(Month(0)), number(PASSES[1]), {}, 0
while dated < #PASSES do
    local next
    for pass, first in ipairs(PASSES) do
        if number(first) <= month and (not next or (turns[pass] or 0) < (turns[next] or 0)) then next = pass end
    end
    if month >= now and (turns[next] or 0) < now then
        add("INTERVAL_PASS_" .. next, Month(month - now), Month(month - now + 1))
        dated = dated + 1
    end
    turns[next] = month
    month = month + 1
end

local FIRST_MONDAY = 1736121600 -- 6 January 2025

-- The shop's offers of the week take turns, too: an open shop shows the next one as it begins.
local OFFERS = 2
local monday = { Week(0):match("(%d+)-(%d+)-(%d+)") }
local week = (os.time { year = monday[1], month = monday[2], day = monday[3] + 3 } - FIRST_MONDAY) // 604800
for offer = 1, OFFERS do
    local wait = (offer - week) % OFFERS
    add("INTERVAL_OFFER_" .. offer, Week(wait), Week(wait + 1))
end

-- The seasons' dates are fixed from that Monday on, since players' records hold season numbers.
local function seasons(length, add)
    for season = 1, Seasons(length) do
        add(season, function(day, hour, minute)
            local seconds = ((season - 1) * length + day) * 86400 + hour * 3600 + (minute or 0) * 60
            return os.date("!%Y-%m-%d %H:%M:00", FIRST_MONDAY + seconds)
        end)
    end
end

seasons(91, function(season, date)
    add("INTERVAL_PVP_" .. season, date(0, 4), date(90, 22))
    add("INTERVAL_PVP_RANKING_" .. season, date(0, 4), date(91, 4))
    add("INTERVAL_GUILD_" .. season, date(2, 4), date(91, 4))
end)

seasons(28, function(season, date) add("INTERVAL_RAID_" .. season, date(0, 4), date(28, 4)) end)

-- The boss battle is fought for thirteen days; on the fourteenth its rewards are collected.
seasons(14, function(season, date)
    add("INTERVAL_FIERCE_" .. season, date(0, 4), date(13, 4))
    add("INTERVAL_FIERCE_REWARD_" .. season, date(13, 4), date(14, 3, 30))
    add("INTERVAL_TRIM_" .. season, date(0, 4), date(14, 4))
end)

for id, row in ipairs(INTERVAL_TEMPLET) do row.m_DateID = id end
