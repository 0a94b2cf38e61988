-- A mission is named after its key: LOGIN has the texts SI_MISSION_LOGIN_TITLE and SI_MISSION_LOGIN_DESC, which is told the count.
local CREDIT, ZERODUZE, QUARTZ, CONTRACT, TRAINING, COFFEE = 1, 2, 101, 1001, 1018, 1031
local SLIP, LAMP_GLASS = 1012, 1061
local INFORMATION, SHADOW_KEY, COMPANY_EXP = 3, 19, 501
local ACHIEVE_POINT, DAILY_POINT, WEEKLY_POINT = 202, 203, 204
local DAILY, WEEKLY, ACHIEVE, GUILD, FIRST_WEEK = 2, 3, 4, 5, 6

m_dicZVMMissionTempletByID = {}

local ICONS = {
    LOGIN_DAYS = "LOGIN", DUNGEON_CLEAR = "BATTLE", DUNGEON_CLEARED = "BATTLE", USE_ZERODUZE = "ENERGY", UNIT_CONTRACT = "RECRUIT", EQUIP_ENCHANT = "FORGE",
    EQUIP_MAKE = "FORGE", NEGOTIATION_TRY = "GROW", UNIT_TRAINING = "GROW", COLLECT_UNIT_LEVEL = "GROW", ACCOUNT_LEVEL = "RANK", SHOP_BUY = "SHOP",
    DONATE_MISSION_ITEM = "GIFT", GUILD_DONATE = "GIFT",
}

-- Rewards are { item, count, item, count ... }.
local function mission(tab, id, key, condition, times, rewards, row)
    row = row or {}
    row.m_MissionTabId, row.m_MissionID, row.m_MissionCond, row.m_Times = tab, id, condition, times
    row.m_MissionIcon = "MISSION_" .. (ICONS[condition] or "MEDAL")
    row.m_MissionCounterGroupID = row.m_MissionCounterGroupID or id
    row.m_ResetInterval = row.m_ResetInterval or tab == DAILY and "DAILY" or (tab == WEEKLY or tab == GUILD) and "WEEKLY" or "NONE"
    row.m_MissionTitle, row.m_MissionDesc = row.m_MissionTitle or "SI_MISSION_" .. key .. "_TITLE", "SI_MISSION_" .. key .. "_DESC@@" .. times
    for n = 1, #rewards // 2 do
        local item = rewards[2 * n - 1]
        row["m_RewardType_" .. n] = item >= ACHIEVE_POINT and item <= WEEKLY_POINT and "RT_MISSION_POINT" or item == COMPANY_EXP and "RT_USER_EXP" or "RT_MISC"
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
mission(DAILY, 2005, "TALK", "NEGOTIATION_TRY", 1, { DAILY_POINT, 20, CREDIT, 2000 }, leadsTo "UNITLIST")
mission(DAILY, 2006, "ERRAND", "SHOP_BUY", 1, { DAILY_POINT, 10, ZERODUZE, 30 }, { m_ShortCutType = "SHORTCUT_SHOP_SCENE", m_ShortCut = "TAB_RESOURCE" })
ladder(DAILY, 2101, "POINTS", "HAVE_DAILY_POINT",
    { { 20, { CREDIT, 3000 } }, { 40, { TRAINING, 3 } }, { 60, { ZERODUZE, 100 } }, { 80, { CONTRACT, 1 } }, { 100, { QUARTZ, 30 } } })

mission(WEEKLY, 3001, "LOGIN", "LOGIN_DAYS", 5, { WEEKLY_POINT, 40, QUARTZ, 50 })
mission(WEEKLY, 3002, "BATTLES", "DUNGEON_CLEAR", 20, { WEEKLY_POINT, 30, CREDIT, 20000 }, leadsTo "OPERATION")
mission(WEEKLY, 3003, "ENCHANT", "EQUIP_ENCHANT", 5, { WEEKLY_POINT, 30, TRAINING, 10 }, leadsTo "EQUIP_ENCHANT")
mission(WEEKLY, 3004, "DAILIES", "MISSION_CLEAR_DAILY", 15, { WEEKLY_POINT, 30, QUARTZ, 50 })
mission(WEEKLY, 3005, "LAMP_FUND", "DONATE_MISSION_ITEM", 10000, { WEEKLY_POINT, 20, TRAINING, 8 }, { m_MissionValue = CREDIT })
ladder(WEEKLY, 3101, "POINTS", "HAVE_WEEKLY_POINT", { { 30, { CREDIT, 15000 } }, { 70, { CONTRACT, 3 } }, { 100, { QUARTZ, 150 } } })

-- Higher rungs bring more points, which companies are ranked by. The last of some ladders brings an emblem.
local NIGHT_SHIFT_EMBLEM, OPEN_DOOR_EMBLEM, LAMPLIGHTER_EMBLEM, GRAND_HOTEL_EMBLEM = 3101, 3103, 3111, 3132
local SPARRING_EMBLEM, DEEP_DIVER_EMBLEM, NIGHT_LEAGUE_EMBLEM = 3113, 3121, 3122
local function achieved(times, quartz, emblem) return { times, { ACHIEVE_POINT, quartz, QUARTZ, quartz, emblem, emblem and 1 } } end

ladder(ACHIEVE, 4001, "LEVEL", "ACCOUNT_LEVEL", { achieved(5, 30), achieved(10, 50), achieved(20, 100), achieved(40, 200) })
ladder(ACHIEVE, 4101, "BATTLES", "DUNGEON_CLEAR", { achieved(10, 30), achieved(50, 60), achieved(200, 150, LAMPLIGHTER_EMBLEM) }, "SHORTCUT_OPERATION")
ladder(ACHIEVE, 4201, "SEASONED", "COLLECT_UNIT_LEVEL", { achieved(1, 30), achieved(8, 100) }, "SHORTCUT_UNITLIST", "30")
ladder(ACHIEVE, 4301, "PERFECT", "DUNGEON_CLEAR_PERFECT", { achieved(5, 30), achieved(25, 60), achieved(100, 150) }, "SHORTCUT_OPERATION")
ladder(ACHIEVE, 4401, "CONTRACT", "UNIT_CONTRACT", { achieved(10, 30), achieved(50, 100), achieved(300, 300, GRAND_HOTEL_EMBLEM) }, "SHORTCUT_UNIT_CONTRACT")
ladder(ACHIEVE, 4501, "CRAFT", "EQUIP_MAKE", { achieved(3, 30), achieved(20, 80) }, "SHORTCUT_EQUIP_MAKE")
ladder(ACHIEVE, 4601, "LESSONS", "UNIT_TRAINING", { achieved(3, 30), achieved(20, 80) }, "SHORTCUT_UNITLIST")
ladder(ACHIEVE, 4701, "CALLING_CARDS", "GIVE_NAME_CARD", { achieved(3, 30), achieved(20, 60, OPEN_DOOR_EMBLEM) }, "SHORTCUT_OFFICE")
ladder(ACHIEVE, 4801, "HEARTS", "GET_OFFICE_HEART", { achieved(5, 30), achieved(50, 80) }, "SHORTCUT_OFFICE")
ladder(ACHIEVE, 4901, "SPARRING", "PVP_NPC_PLAY", { achieved(5, 30), achieved(30, 60, SPARRING_EMBLEM) }, "SHORTCUT_PVP_ASYNC")
ladder(ACHIEVE, 4911, "RANKED", "PVP_CLEAR_RANK", { achieved(5, 30), achieved(50, 100, NIGHT_LEAGUE_EMBLEM) }, "SHORTCUT_PVP_RANK")
ladder(ACHIEVE, 4921, "DIVES", "DIVE_CLEAR", { achieved(3, 30), achieved(25, 100, DEEP_DIVER_EMBLEM) }, "SHORTCUT_DIVE")

-- A chain, and in a tab of its own the mission that closes it.
local function chain(id, key, condition, times, rewards, shortcut, value)
    mission(id // 100, id, key, condition, times, rewards,
        { m_MissionRequire = id % 100 > 1 and id - 1 or nil, m_ShortCutType = "SHORTCUT_" .. shortcut, m_MissionValue = value })
end

chain(5101, "TALK", "NEGOTIATION_TRY", 1, { TRAINING, 5 }, "UNITLIST")
chain(5102, "BATTLES", "DUNGEON_CLEAR", 5, { CREDIT, 10000 }, "OPERATION")
chain(5103, "LESSONS", "UNIT_TRAINING", 1, { TRAINING, 10 }, "UNITLIST")
chain(5104, "SEASONED", "COLLECT_UNIT_LEVEL", 1, { CREDIT, 30000 }, "UNITLIST", "30")
mission(59, 5901, "CHAPTER", "JUST_OPEN", 1, { QUARTZ, 200, CONTRACT, 3 }, { m_MissionRequire = 5104 })

-- Every week some of these are drawn for each member. They serve the guild, too.
local GUILD_POINT, UNION_POINT, GUILD_EXP = 21, 24, 503
local function drawn(id, key, condition, times, worth, shortcut)
    mission(GUILD, id, key, condition, times, { GUILD_POINT, 50 * worth, UNION_POINT, 100 * worth, GUILD_EXP, 50 * worth },
        { m_MissionPoolID = 1, m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut })
end

drawn(5001, "GUILD_DONATE", "GUILD_DONATE", 5, 3, "GUILD")
drawn(5002, "GUILD_ATTEND", "GUILD_ATTENDANCE", 4, 2, "GUILD")
drawn(5003, "BATTLES", "DUNGEON_CLEAR", 25, 3, "OPERATION")
drawn(5004, "PERFECT", "DUNGEON_CLEAR_PERFECT", 8, 3, "OPERATION")
drawn(5005, "ZERODUZE", "USE_ZERODUZE", 600, 4, "OPERATION")
drawn(5006, "CONTRACT", "UNIT_CONTRACT", 10, 3, "UNIT_CONTRACT")
drawn(5007, "TALK", "NEGOTIATION_TRY", 5, 2, "UNITLIST")
drawn(5008, "LESSONS", "UNIT_TRAINING", 5, 2, "UNITLIST")
drawn(5009, "ENCHANT", "EQUIP_ENCHANT", 8, 2, "EQUIP_ENCHANT")
drawn(5010, "CRAFT", "EQUIP_MAKE", 3, 2, "EQUIP_MAKE")
drawn(5011, "ERRAND", "SHOP_BUY", 5, 2)
drawn(5012, "DAILIES", "MISSION_CLEAR_DAILY", 12, 3)

ladder(FIRST_WEEK, 6001, "LOGIN", "LOGIN_DAYS", { { 1, { CONTRACT, 5 } }, { 3, { QUARTZ, 200 } }, { 6, { CONTRACT, 10, NIGHT_SHIFT_EMBLEM, 1 } } })

-- For those who have done their day's work and stay on.
local OVERTIME = 7
local function overtime(id, interval, key, condition, times, rewards, shortcut)
    mission(OVERTIME, id, key, condition, times, rewards, { m_ResetInterval = interval, m_ShortCutType = "SHORTCUT_" .. shortcut })
end
overtime(7001, "DAILY", "BATTLES", "DUNGEON_CLEAR", 10, { CREDIT, 8000 }, "OPERATION")
overtime(7002, "DAILY", "ZERODUZE", "USE_ZERODUZE", 600, { TRAINING, 5 }, "OPERATION")
overtime(7003, "WEEKLY", "PERFECT", "DUNGEON_CLEAR_PERFECT", 25, { QUARTZ, 60 }, "OPERATION")
overtime(7004, "WEEKLY", "CRAFT", "EQUIP_MAKE", 8, { CREDIT, 25000 }, "EQUIP_MAKE")
overtime(7005, "WEEKLY", "TALK", "NEGOTIATION_TRY", 10, { COFFEE, 5 }, "UNITLIST")
overtime(7006, "MONTHLY", "BATTLES", "DUNGEON_CLEAR", 150, { QUARTZ, 300 }, "OPERATION")
overtime(7007, "MONTHLY", "CONTRACT", "UNIT_CONTRACT", 30, { CONTRACT, 5 }, "UNIT_CONTRACT")
overtime(7008, "MONTHLY", "LESSONS", "UNIT_TRAINING", 12, { TRAINING, 30 }, "UNITLIST")

-- For two weeks after a long absence. They begin anew each week, and so are there again for whoever leaves twice. The first week may be one day.
local RETURN = 8
local function settleIn(id, key, condition, times, rewards, shortcut)
    mission(RETURN, id, key, condition, times, rewards, { m_ResetInterval = "WEEKLY", m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut })
end
settleIn(8001, "LOGIN", "LOGIN_DAYS", 1, { ZERODUZE, 300 })
settleIn(8002, "BATTLES", "DUNGEON_CLEAR", 10, { TRAINING, 15 }, "OPERATION")
settleIn(8003, "TALK", "NEGOTIATION_TRY", 3, { COFFEE, 5 }, "UNITLIST")
settleIn(8004, "CONTRACT", "UNIT_CONTRACT", 5, { CONTRACT, 5 }, "UNIT_CONTRACT")

-- The point exchange's. They repeat, and are paid as they are done.
local FESTIVAL, FESTIVAL_TOKEN = 20, 601
mission(FESTIVAL, 20001, "BATTLES", "DUNGEON_CLEAR", 10, { FESTIVAL_TOKEN, 100 })
mission(FESTIVAL, 20002, "ZERODUZE", "USE_ZERODUZE", 300, { FESTIVAL_TOKEN, 60 })
mission(FESTIVAL, 20003, "CONTRACT", "UNIT_CONTRACT", 10, { FESTIVAL_TOKEN, 80 })
mission(FESTIVAL, 20004, "CRAFT", "EQUIP_MAKE", 5, { FESTIVAL_TOKEN, 50 })

-- Each marks one tile of the bingo board.
local BINGO = 11
for i, tile in ipairs { 6, 8, 16, 18 } do
    mission(BINGO, 11000 + i, "BATTLES", "DUNGEON_CLEAR", 5 * i, {}, { m_ShortCutType = "SHORTCUT_OPERATION",
        m_RewardType_1 = "RT_BINGO_TILE", m_RewardID_1 = BINGO, m_RewardValue_1 = tile })
end

-- The tickets of the race.
local ROOFTOP_RUN = 13
local function ticket(id, key, condition, times, count, shortcut)
    mission(ROOFTOP_RUN, id, key, condition, times, { FESTIVAL_TOKEN, count }, { m_ResetInterval = "DAILY", m_ShortCutType = shortcut })
end
ticket(13001, "LOGIN", "LOGIN_DAYS", 1, 10)
ticket(13002, "BATTLES", "DUNGEON_CLEAR", 2, 10, "SHORTCUT_OPERATION")
ticket(13003, "ZERODUZE", "USE_ZERODUZE", 60, 10, "SHORTCUT_OPERATION")

-- What the bar's drinks are mixed of, and rewards for those that have been served.
local ERRANDS, SERVED = 9994, 9995
local function fetch(id, key, condition, times, rewards, shortcut)
    mission(ERRANDS, id, key, condition, times, rewards, { m_ResetInterval = "DAILY", m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut })
end
fetch(12001, "LOGIN", "LOGIN_DAYS", 1, { 621, 8, 622, 6 })
fetch(12002, "BATTLES", "DUNGEON_CLEAR", 2, { 611, 6, 623, 6 }, "OPERATION")
fetch(12003, "BATTLES", "DUNGEON_CLEAR", 5, { 624, 8, 625, 6 }, "OPERATION")
fetch(12004, "ZERODUZE", "USE_ZERODUZE", 60, { 626, 6, COFFEE, 4 }, "OPERATION")
fetch(12005, "TALK", "NEGOTIATION_TRY", 1, { 627, 6, 628, 6 }, "UNITLIST")
ladder(SERVED, 12101, "SERVED", "USE_RESOURCE",
    { { 2, { FESTIVAL_TOKEN, 50 } }, { 8, { CONTRACT, 2 } }, { 20, { QUARTZ, 100 } }, { 40, { CONTRACT, 5, QUARTZ, 200 } } }, nil, "612,613,614,615,616,617")

-- Every night's work, and apart from it the job that counts double; then four lanterns for the month.
local NIGHT_SHIFT, TONIGHT, LANTERN_WALK = 14, 15, 16
local function shift(tab, id, key, condition, times, rewards, shortcut, interval)
    mission(tab, id, key, condition, times, rewards, { m_ResetInterval = interval, m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut })
end
shift(NIGHT_SHIFT, 14001, "LOGIN", "LOGIN_DAYS", 1, { FESTIVAL_TOKEN, 10 }, nil, "DAILY")
shift(NIGHT_SHIFT, 14002, "BATTLES", "DUNGEON_CLEAR", 5, { FESTIVAL_TOKEN, 15 }, "OPERATION", "DAILY")
shift(NIGHT_SHIFT, 14003, "TALK", "NEGOTIATION_TRY", 2, { CREDIT, 5000 }, "UNITLIST", "DAILY")
shift(TONIGHT, 15001, "BATTLES", "DUNGEON_CLEAR", 1, { FESTIVAL_TOKEN, 30 }, "OPERATION", "DAILY")
shift(LANTERN_WALK, 16001, "LOGIN", "LOGIN_DAYS", 5, { CONTRACT, 2 })
shift(LANTERN_WALK, 16002, "BATTLES", "DUNGEON_CLEAR", 30, { FESTIVAL_TOKEN, 100 }, "OPERATION")
shift(LANTERN_WALK, 16003, "CONTRACT", "UNIT_CONTRACT", 10, { QUARTZ, 100 }, "UNIT_CONTRACT")
shift(LANTERN_WALK, 16004, "CRAFT", "EQUIP_MAKE", 5, { CREDIT, 30000 }, "EQUIP_MAKE")

-- The guests of the seasons. Each asks for other work, and the last of it takes most of the month.
local EVENING_EDITION, HIGH_WATER, HOUSE_CALLS, CLASSIFIED_CONTRACT = 21, 22, 23, 1034
shift(EVENING_EDITION, 21001, "PERFECT", "DUNGEON_CLEAR_PERFECT", 15, { CREDIT, 20000 }, "OPERATION")
shift(EVENING_EDITION, 21002, "CONTRACT", "UNIT_CONTRACT", 15, { FESTIVAL_TOKEN, 80 }, "UNIT_CONTRACT")
shift(EVENING_EDITION, 21003, "DAILIES", "MISSION_CLEAR_DAILY", 40, { QUARTZ, 100 })
shift(EVENING_EDITION, 21004, "BATTLES", "DUNGEON_CLEAR", 80, { CLASSIFIED_CONTRACT, 1 }, "OPERATION")
shift(HIGH_WATER, 22001, "CRAFT", "EQUIP_MAKE", 8, { CREDIT, 20000 }, "EQUIP_MAKE")
shift(HIGH_WATER, 22002, "ENCHANT", "EQUIP_ENCHANT", 20, { TRAINING, 15 }, "EQUIP_ENCHANT")
shift(HIGH_WATER, 22003, "BATTLES", "DUNGEON_CLEAR", 40, { QUARTZ, 100 }, "OPERATION")
shift(HIGH_WATER, 22004, "ZERODUZE", "USE_ZERODUZE", 3000, { CLASSIFIED_CONTRACT, 1 }, "OPERATION")
shift(HOUSE_CALLS, 23001, "TALK", "NEGOTIATION_TRY", 10, { COFFEE, 10 }, "UNITLIST")
shift(HOUSE_CALLS, 23002, "LESSONS", "UNIT_TRAINING", 10, { TRAINING, 15 }, "UNITLIST")
shift(HOUSE_CALLS, 23003, "BATTLES", "DUNGEON_CLEAR", 40, { QUARTZ, 100 }, "OPERATION")
shift(HOUSE_CALLS, 23004, "LOGIN", "LOGIN_DAYS", 12, { CLASSIFIED_CONTRACT, 1 })

-- Beside the messenger's stickers.
local STICKER_SHEET = 32
shift(STICKER_SHEET, 32001, "LOGIN", "LOGIN_DAYS", 1, { COFFEE, 5 })
shift(STICKER_SHEET, 32002, "BATTLES", "DUNGEON_CLEAR", 15, { FESTIVAL_TOKEN, 60 }, "OPERATION")
shift(STICKER_SHEET, 32003, "TALK", "NEGOTIATION_TRY", 5, { QUARTZ, 50 }, "UNITLIST")

-- The season pass draws from these. A tab is claimed at once, so days and weeks have one each.
local function pass(interval, id, key, condition, times, shortcut)
    local isDaily = interval == "DAILY"
    mission(isDaily and 30 or 31, id, key, condition, times, {}, { m_ResetInterval = interval, m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut,
        m_RewardType_1 = "RT_PASS_EXP", m_RewardID_1 = 504, m_RewardValue_1 = isDaily and 200 or 900 })
end

pass("DAILY", 30001, "BATTLES", "DUNGEON_CLEAR", 3, "OPERATION")
pass("DAILY", 30002, "ZERODUZE", "USE_ZERODUZE", 100, "OPERATION")
pass("DAILY", 30003, "CONTRACT", "UNIT_CONTRACT", 1, "UNIT_CONTRACT")
pass("DAILY", 30004, "TALK", "NEGOTIATION_TRY", 1, "UNITLIST")
pass("DAILY", 30005, "ERRAND", "SHOP_BUY", 1, "SHOP_SCENE")
pass("DAILY", 30006, "ENCHANT", "EQUIP_ENCHANT", 2, "EQUIP_ENCHANT")
pass("DAILY", 30007, "CRAFT", "EQUIP_MAKE", 2, "EQUIP_MAKE")
pass("DAILY", 30008, "DAILIES", "MISSION_CLEAR_DAILY", 4)

pass("WEEKLY", 30101, "BATTLES", "DUNGEON_CLEAR", 25, "OPERATION")
pass("WEEKLY", 30102, "LOGIN", "LOGIN_DAYS", 4)
pass("WEEKLY", 30103, "ZERODUZE", "USE_ZERODUZE", 800, "OPERATION")
pass("WEEKLY", 30104, "CONTRACT", "UNIT_CONTRACT", 10, "UNIT_CONTRACT")
pass("WEEKLY", 30105, "DAILIES", "MISSION_CLEAR_DAILY", 20)
pass("WEEKLY", 30106, "ENCHANT", "EQUIP_ENCHANT", 10, "EQUIP_ENCHANT")
pass("WEEKLY", 30107, "CRAFT", "EQUIP_MAKE", 5, "EQUIP_MAKE")
pass("WEEKLY", 30108, "TALK", "NEGOTIATION_TRY", 5, "UNITLIST")
pass("WEEKLY", 30109, "ERRAND", "SHOP_BUY", 5, "SHOP_SCENE")

-- What a mentee does in a season.
local MENTORING = 40
mission(MENTORING, 40001, "LEVEL", "ACCOUNT_LEVEL", 10, { CREDIT, 20000 }, leadsTo "OPERATION")
mission(MENTORING, 40002, "BATTLES", "DUNGEON_CLEAR", 20, { TRAINING, 20 }, leadsTo "OPERATION")
mission(MENTORING, 40004, "CONTRACT", "UNIT_CONTRACT", 3, { CONTRACT, 3 }, leadsTo "UNIT_CONTRACT")
mission(MENTORING, 40005, "TALK", "NEGOTIATION_TRY", 5, { COFFEE, 10 }, leadsTo "UNITLIST")
mission(MENTORING, 40006, "ENCHANT", "EQUIP_ENCHANT", 3, { CREDIT, 30000 }, leadsTo "EQUIP_ENCHANT")
mission(MENTORING, 40003, "CHAPTER", "MENTORING_MISSION_CLEARED", 5, { QUARTZ, 200 }, { m_MissionValue = "40001,40002,40004,40005,40006" })

-- The guide leads through the night. What closes a chapter also lets the company grow, or most modes would open long after the story.
-- What closes a chapter bears the chapter's name, because the next one, while locked, asks for it by its title.
local function nameOfChapter(id) return "SI_MISSION_TAB_GUIDE_" .. id // 100 - 100 end

local function guide(id, key, dungeon, after, rewards, stage)
    stage = stage or dungeon and 11200 + dungeon // 100 % 10 * 100 + dungeon % 100
    mission(id // 100, id, key, dungeon and "DUNGEON_CLEARED" or "JUST_OPEN", 1, rewards,
        { m_MissionTitle = not dungeon and nameOfChapter(id) or nil, m_MissionRequire = after, m_MissionValue = dungeon,
            m_ShortCutType = dungeon and "SHORTCUT_DUNGEON", m_ShortCut = stage,
            m_MissionTip = dungeon and "SI_MISSION_" .. key .. "_TIP" })
end

guide(10101, "LAST_TRAM", 1101, nil, { CREDIT, 5000 })
-- The workshop opens about here, with nothing in the house to put on the anvil.
guide(10102, "ROOF_BIRDS", 1103, 10101, { LAMP_GLASS, 10, SLIP, 1 })
guide(10103, "TOLL_BRIDGE", 1105, 10102, { CONTRACT, 3 })
guide(10104, "CHAPTER", nil, 10103, { QUARTZ, 200, COMPANY_EXP, 600 })
guide(10201, "STOLEN_SHIP", 1108, 10104, { CREDIT, 10000 })
guide(10202, "TOWN_HALL", 1110, 10201, { CONTRACT, 5 })
guide(10203, "CHAPTER", nil, 10202, { QUARTZ, 400, COMPANY_EXP, 2000 })
guide(10301, "PIER_ONE", 1201, 10203, { TRAINING, 15 })
guide(10302, "GHOST_FERRY", 1204, 10301, { CREDIT, 15000 })
guide(10303, "DARK_LIGHTHOUSE", 1208, 10302, { CONTRACT, 5 })
guide(10304, "CHAPTER", nil, 10303, { QUARTZ, 400, COMPANY_EXP, 8000 })
guide(10401, "NO_DAWN", 1301, 10304, { TRAINING, 25 })
guide(10402, "UNLIT_DUEL", 1304, 10401, { CREDIT, 25000 })
guide(10403, "FIRST_TRAM", 1308, 10402, { CONTRACT, 10 })
guide(10404, "CHAPTER", nil, 10403, { QUARTZ, 600, COMPANY_EXP, 15000 })
-- The story is over: the same nights on Hard, and the files that its end has opened.
guide(10701, "HARD_LAST_TRAM", 1151, 10404, { TRAINING, 30, COMPANY_EXP, 4000 })
guide(10702, "HARD_TOWN_HALL", 1160, 10701, { CREDIT, 100000, COMPANY_EXP, 12000 })
guide(10703, "SEALED_COMPANY", 8512, 10702, { INFORMATION, 100 }, 18512)
guide(10704, "HARD_DARK_LIGHTHOUSE", 1258, 10703, { CONTRACT, 10, COMPANY_EXP, 20000 })
guide(10705, "HARD_FIRST_TRAM", 1358, 10704, { COFFEE, 30, COMPANY_EXP, 30000 })
guide(10706, "CHAPTER", nil, 10705, { QUARTZ, 1000 })

-- Beside the story it shows what has opened, in the order of the levels.
local function visit(id, key, condition, shortcut, rewards)
    mission(id // 100, id, key, condition, 1, rewards,
        { m_MissionTitle = not shortcut and nameOfChapter(id) or nil, m_MissionRequire = id % 100 > 1 and id - 1 or nil,
            m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut, m_MissionTip = shortcut and "SI_MISSION_" .. key .. "_TIP" })
end

visit(10501, "FIRST_BRANCH", "WORLDMAP_BRANCH_NUMBER", "WORLDMAP_MISSION", { CREDIT, 10000, COMPANY_EXP, 300 })
visit(10502, "CITY_JOB", "WORLDMAP_MISSION_CLEAR", "WORLDMAP_MISSION", { INFORMATION, 30, COMPANY_EXP, 300 })
visit(10503, "FIRST_MATCH", "PVP_NPC_PLAY", "PVP_ASYNC", { TRAINING, 8, COMPANY_EXP, 500 })
visit(10504, "GUILD_HELLO", "GUILD_ATTENDANCE", "GUILD", { COFFEE, 10, COMPANY_EXP, 900 })
visit(10505, "CHAPTER", "JUST_OPEN", nil, { QUARTZ, 300 })
visit(10601, "FIRST_DIVE", "DIVE_CLEAR", "DIVE", { INFORMATION, 40, COMPANY_EXP, 2500 })
visit(10602, "FIRST_PALACE", "PALACE_CLEAR", "SHADOW_PALACE", { SHADOW_KEY, 2, COMPANY_EXP, 4000 })
visit(10603, "CHAPTER", "JUST_OPEN", nil, { QUARTZ, 400, CONTRACT, 5 })

-- They pay in keys for the drawers of the archive. One stands apart, for the month as a whole.
local LOOSE_PAPER, WHOLE_ARCHIVE, ARCHIVE_KEY = 17, 18, 602
shift(LOOSE_PAPER, 17001, "LOGIN", "LOGIN_DAYS", 1, { ARCHIVE_KEY, 3 }, nil, "DAILY")
shift(LOOSE_PAPER, 17002, "BATTLES", "DUNGEON_CLEAR", 3, { ARCHIVE_KEY, 6 }, "OPERATION", "DAILY")
shift(LOOSE_PAPER, 17003, "ZERODUZE", "USE_ZERODUZE", 120, { ARCHIVE_KEY, 6 }, "OPERATION", "DAILY")
shift(LOOSE_PAPER, 17004, "TALK", "NEGOTIATION_TRY", 10, { ARCHIVE_KEY, 15 }, "UNITLIST")
shift(LOOSE_PAPER, 17005, "CRAFT", "EQUIP_MAKE", 5, { ARCHIVE_KEY, 15 }, "EQUIP_MAKE")
shift(WHOLE_ARCHIVE, 18001, "BATTLES", "DUNGEON_CLEAR", 60, { ARCHIVE_KEY, 60 }, "OPERATION")

-- The steps of the tutorial, by their numbers. Screens ask after them all, also after those that no event shows yet.
local GIFTS = { [270] = { COFFEE, 5 } }
for _, step in ipairs {
    100, 105, 110, 111, 120, 124, 130, 140, 145, 146, 150, 170, 175, 180, 190, 195, 200, 210, 220, 230, 240, 250, 260, 270, 280, 290,
    300, 305, 308, 310, 315, 320, 325, 330, 340, 345, 350, 360, 361, 370, 371, 380, 390, 410, 420, 430, 440, 450, 460, 470, 471, 480,
    490, 500, 510, 515, 520, 530, 540, 550, 555, 560, 570, 580, 600, 610, 620, 630, 640, 645, 650, 655, 660, 661, 710, 720, 730, 740,
    750, 760, 770, 780, 790, 795, 801, 802, 803, 810, 820, 830, 850, 860, 865, 999,
} do
    mission(1, step, "TUTORIAL", "TUTORIAL", 1, GIFTS[step] or {})
end
