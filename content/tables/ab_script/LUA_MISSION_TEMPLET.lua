-- A mission is named after its key: LOGIN has the texts SI_MISSION_LOGIN_TITLE and SI_MISSION_LOGIN_DESC, which is told the count.
local CREDIT, ZERODUZE, QUARTZ, CONTRACT, TRAINING = 1, 2, 101, 1001, 1018
local ACHIEVE_POINT, DAILY_POINT, WEEKLY_POINT = 202, 203, 204
local DAILY, WEEKLY, ACHIEVE, GUILD, FIRST_WEEK = 2, 3, 4, 5, 6

m_dicZVMMissionTempletByID = {}

-- Rewards are { item, count, item, count ... }.
local function mission(tab, id, key, condition, times, rewards, row)
    row = row or {}
    row.m_MissionTabId, row.m_MissionID, row.m_MissionCond, row.m_Times = tab, id, condition, times
    row.m_MissionCounterGroupID = row.m_MissionCounterGroupID or id
    row.m_ResetInterval = tab == DAILY and "DAILY" or (tab == WEEKLY or tab == GUILD) and "WEEKLY" or "NONE"
    row.m_MissionTitle, row.m_MissionDesc = "SI_MISSION_" .. key .. "_TITLE", "SI_MISSION_" .. key .. "_DESC@@" .. times
    for n = 1, #rewards // 2 do
        local item = rewards[2 * n - 1]
        row["m_RewardType_" .. n] = item >= ACHIEVE_POINT and item <= WEEKLY_POINT and "RT_MISSION_POINT" or "RT_MISC"
        row["m_RewardID_" .. n], row["m_RewardValue_" .. n] = item, rewards[2 * n]
    end
    table.insert(m_dicZVMMissionTempletByID, row)
end

-- Missions that share one count, each following the last. Rungs are { times, rewards }.
local function ladder(tab, first, key, condition, rungs, shortcut, value)
    for i, rung in ipairs(rungs) do
        mission(tab, first + i - 1, key, condition, rung[1], rung[2],
            { m_MissionCounterGroupID = first, m_MissionRequire = i > 1 and first + i - 2 or nil, m_ShortCutType = shortcut, m_MissionValue = value })
    end
end

local function leadsTo(shortcut) return { m_ShortCutType = "SHORTCUT_" .. shortcut } end

mission(DAILY, 2001, "LOGIN", "LOGIN_DAYS", 1, { DAILY_POINT, 20, ZERODUZE, 60 })
mission(DAILY, 2002, "BATTLES", "DUNGEON_CLEAR", 3, { DAILY_POINT, 30, CREDIT, 3000 }, leadsTo "OPERATION")
mission(DAILY, 2003, "ZERODUZE", "USE_ZERODUZE", 100, { DAILY_POINT, 30, TRAINING, 3 }, leadsTo "OPERATION")
mission(DAILY, 2004, "CONTRACT", "UNIT_CONTRACT", 1, { DAILY_POINT, 20, CREDIT, 2000 }, leadsTo "UNIT_CONTRACT")
ladder(DAILY, 2101, "POINTS", "HAVE_DAILY_POINT", { { 20, { CREDIT, 3000 } }, { 60, { ZERODUZE, 100 } }, { 100, { QUARTZ, 30 } } })

mission(WEEKLY, 3001, "LOGIN", "LOGIN_DAYS", 5, { WEEKLY_POINT, 40, QUARTZ, 50 })
mission(WEEKLY, 3002, "BATTLES", "DUNGEON_CLEAR", 20, { WEEKLY_POINT, 30, CREDIT, 20000 }, leadsTo "OPERATION")
mission(WEEKLY, 3003, "ENCHANT", "EQUIP_ENCHANT", 5, { WEEKLY_POINT, 30, TRAINING, 10 }, leadsTo "EQUIP_ENCHANT")
ladder(WEEKLY, 3101, "POINTS", "HAVE_WEEKLY_POINT", { { 30, { CREDIT, 15000 } }, { 70, { CONTRACT, 3 } }, { 100, { QUARTZ, 150 } } })

local function achieved(times, quartz) return { times, { ACHIEVE_POINT, 10, QUARTZ, quartz } } end

ladder(ACHIEVE, 4001, "LEVEL", "ACCOUNT_LEVEL", { achieved(5, 30), achieved(10, 50), achieved(20, 100), achieved(40, 200) })
ladder(ACHIEVE, 4101, "BATTLES", "DUNGEON_CLEAR", { achieved(10, 30), achieved(50, 60), achieved(200, 150) }, "SHORTCUT_OPERATION")
ladder(ACHIEVE, 4201, "SEASONED", "COLLECT_UNIT_LEVEL", { achieved(1, 30), achieved(8, 100) }, "SHORTCUT_UNITLIST", "30")

mission(GUILD, 5001, "GUILD_DONATE", "GUILD_DONATE", 3, { 21, 100 }, leadsTo "GUILD")

ladder(FIRST_WEEK, 6001, "LOGIN", "LOGIN_DAYS", { { 1, { CONTRACT, 5 } }, { 3, { QUARTZ, 200 } }, { 6, { CONTRACT, 10 } } })

-- The point exchange's.
local FESTIVAL, FESTIVAL_TOKEN = 20, 601
ladder(FESTIVAL, 20001, "BATTLES", "DUNGEON_CLEAR", { { 5, { FESTIVAL_TOKEN, 100 } }, { 20, { FESTIVAL_TOKEN, 250 } }, { 50, { FESTIVAL_TOKEN, 400 } } }, "SHORTCUT_OPERATION")

-- Each marks one tile of the bingo board.
local BINGO = 11
for i, tile in ipairs { 6, 8, 16, 18 } do
    mission(BINGO, 11000 + i, "BATTLES", "DUNGEON_CLEAR", 5 * i, {}, { m_RewardType_1 = "RT_BINGO_TILE", m_RewardID_1 = BINGO, m_RewardValue_1 = tile })
end

-- The season pass draws from these.
local function pass(id, key, condition, times, exp, interval)
    mission(30, id, key, condition, times, {}, { m_RewardType_1 = "RT_PASS_EXP", m_RewardID_1 = 504, m_RewardValue_1 = exp })
    m_dicZVMMissionTempletByID[#m_dicZVMMissionTempletByID].m_ResetInterval = interval
end

pass(30001, "BATTLES", "DUNGEON_CLEAR", 5, 400, "DAILY")
pass(30002, "ZERODUZE", "USE_ZERODUZE", 150, 400, "DAILY")
pass(30003, "CONTRACT", "UNIT_CONTRACT", 1, 400, "DAILY")
pass(30101, "BATTLES", "DUNGEON_CLEAR", 30, 1500, "WEEKLY")
pass(30102, "LOGIN", "LOGIN_DAYS", 4, 1500, "WEEKLY")

-- What a mentee does in a season.
local MENTORING = 40
mission(MENTORING, 40001, "LEVEL", "ACCOUNT_LEVEL", 10, { CREDIT, 20000 })
mission(MENTORING, 40002, "BATTLES", "DUNGEON_CLEAR", 20, { TRAINING, 20 })
mission(MENTORING, 40003, "CHAPTER", "MENTORING_MISSION_CLEARED", 2, { QUARTZ, 200 }, { m_MissionValue = "40001,40002" })

-- The guide leads through the night.
local function guide(id, key, dungeon, after, rewards)
    mission(id // 100, id, key, dungeon and "DUNGEON_CLEARED" or "JUST_OPEN", 1, rewards,
        { m_MissionRequire = after, m_MissionValue = dungeon, m_ShortCutType = dungeon and "SHORTCUT_DUNGEON", m_ShortCut = dungeon })
end

guide(10101, "LAST_TRAM", "1101", nil, { CREDIT, 5000 })
guide(10102, "ROOF_BIRDS", "1103", 10101, { TRAINING, 10 })
guide(10103, "TOLL_BRIDGE", "1105", 10102, { CONTRACT, 3 })
guide(10104, "CHAPTER", nil, 10103, { QUARTZ, 200 })
guide(10201, "STOLEN_SHIP", "1108", 10104, { CREDIT, 20000 })
guide(10202, "TOWN_HALL", "1110", 10201, { CONTRACT, 5 })
guide(10203, "CHAPTER", nil, 10202, { QUARTZ, 400 })
