-- Every battle against the dungeon's own side. Who comes, and when, stands in the file named after it, or in the one that `battle` names.
-- `face` is whose portrait stands for it in the lists; `before` and `after` are its cutscenes.

m_dicZVMDungeonTempletByStrID = {}

local STREET_FINDS, HARBOUR_FINDS, PLAIN_GEAR, GOOD_GEAR, FINE_GEAR, RARE_FINDS, RECRUITS, KEEPSAKES = 1, 2, 3, 4, 5, 6, 7, 8

local WATERSIDE = { HARBOUR = true, DROWNED_LINE = true, WRECK_SANDS = true }

local function take(row, key)
    local value = row[key]
    row[key] = nil
    return value
end

local function dungeon(id, name, level, row)
    local before, after = take(row, "before"), take(row, "after")
    row.m_CutScenStrIDBefore, row.m_CutScenStrIDAfter = before and "CUTSCENE_" .. before, after and "CUTSCENE_" .. after
    local texts, map, boss, weather = take(row, "texts") or name, take(row, "map"), take(row, "boss"), take(row, "weather")
    row.m_DungeonID = id
    row.m_DungeonStrID = "ZVM_DUNGEON_" .. name
    row.m_DungeonTempletFileName = "LUA_DUNGEON_" .. (take(row, "battle") or texts)
    row.m_DungeonMapStrID = map and "AB_MAP_" .. map
    -- A boss has his own music. Any other battle without it keeps that of its opening cutscene. Where there is none, its map or warfare decides.
    row.m_MusicAssetName = row.m_MusicAssetName or boss and "BATTLE_BOSS_01" or before and map and (WATERSIDE[map] and "BATTLE_NORMAL_02" or "BATTLE_NORMAL_01") or nil
    row.m_BattleConditionStrID = weather and "BC_" .. weather
    row.m_DungeonLevel = level
    row.m_DungeonName = row.m_DungeonName or "SI_DUNGEON_" .. texts .. "_NAME"
    row.m_DungeonDesc = row.m_DungeonDesc or "SI_DUNGEON_" .. texts .. "_DESC"
    row.m_DungeonIcon = boss or take(row, "face")
    row.m_DungeonType = row.m_DungeonType or (boss and "NDT_BOSS_KILL" or "NDT_WAVE")
    -- The clock reddens for this last stretch. It counts to the next wave, which is rarely a minute away.
    row.m_fDoubleCostTime = row.m_DungeonType == "NDT_WAVE" and 10 or nil
    row.m_DGRecommendFightPower = 2200 + level * 580
    table.insert(m_dicZVMDungeonTempletByStrID, row)
    return row
end

-- What each unit of the squad learns in an ordinary battle.
local function lesson(level)
    return 150 + level * 40 + level * level // 3
end

-- Experience, credits and finds, by its level.
local function paying(id, name, level, row)
    row.m_RewardUserEXP = 60 + level * 12
    row.m_RewardUnitEXP = row.m_RewardUnitEXP or lesson(level)
    row.m_RewardCredit_Min = row.m_RewardCredit_Min or 800 + level * 40
    row.m_RewardCredit_Max = row.m_RewardCredit_Min * 5 // 4
    row.m_RewardInformation_Min = row.m_RewardInformation_Min or level // 10
    row.m_RewardInformation_Max = 1 + row.m_RewardInformation_Min * 5 // 4
    row.m_RewardMultiplyMax = 3
    row.m_RewardGroupID_1, row.m_fRewardRate_1 = level < 12 and STREET_FINDS or level < 36 and HARBOUR_FINDS or RARE_FINDS, 8000
    row.m_RewardGroupID_2, row.m_fRewardRate_2 = level < 20 and PLAIN_GEAR or level < 45 and GOOD_GEAR or FINE_GEAR, 2500
    if row.boss then
        row.m_RewardGroupID_3, row.m_fRewardRate_3 = level < 60 and RECRUITS or KEEPSAKES, level < 60 and 2000 or 300
    end
    return dungeon(id, name, level, row)
end

-- It pays, and has two missions: the row's `mission`, and before it `first`, which is for the ship where the row has none.
local function mission(id, name, level, row)
    local first, second = take(row, "first") or { "SHIP_HP_DAMAGE", 30 }, take(row, "mission") or { "TIME", 120 }
    row.m_DGMissionType_1, row.m_DGMissionValue_1 = "DGMT_" .. first[1], first[2]
    row.m_DGMissionType_2, row.m_DGMissionValue_2 = "DGMT_" .. second[1], second[2]
    return paying(id, name, level, row)
end

local function copy(row)
    local twin = {}
    for key, value in pairs(row) do twin[key] = value end
    return twin
end

-- What each place is like on hard, so that the same enemies ask for another squad.
local HARD_WEATHER = { NIGHT_STREET = "THUNDERSTORM", NIGHT_MARKET = "HEAT_WAVE", OLD_BRIDGE = "GALE", HARBOUR = "HIGH_TIDE", TOWN_HALL = "SNOW" }

-- A dungeon of the main story, and 50 ids further its hard twin, which tells no story and keeps the weather of one that has some.
local function story(id, name, level, row)
    local hard = copy(row)
    hard.texts, hard.before, hard.after, hard.first = name, nil, nil, nil
    hard.weather = hard.weather or HARD_WEATHER[hard.map]
    mission(id, name, level, row)
    mission(id + 50, name .. "_HARD", 30 + level * 2 // 3, hard)
end

-- Watched, not fought.
local function scene(id, name, face)
    dungeon(id, name, 1, { m_DungeonType = "NDT_CUTSCENE", face = face, before = name })
end

-- The same battle at rising levels: NAME_1, NAME_2 and so on, each with a name of its own. `rewards` gives the columns that differ for a level,
-- and `top`, where there is one, is the battle of the last level.
local function ladder(firstId, name, levels, row, rewards, top)
    for step, level in ipairs(levels) do
        local rung = copy(step == #levels and top or row)
        rung.texts = name
        rung.m_DungeonName = step > 1 and "SI_DUNGEON_" .. name .. "_" .. step .. "_NAME" or nil
        rung.m_DungeonDesc = top and step == #levels and "SI_DUNGEON_" .. name .. "_" .. step .. "_DESC" or nil
        for key, value in pairs(rewards and rewards(level) or {}) do rung[key] = value end
        local kind = rewards and paying or mission
        kind(firstId + step - 1, name .. "_" .. step, level, rung)
    end
end

-- The prologue lends its squads. Only its last battle gives experience: a sign-in leads into it for as long as the player is at level 1.
dungeon(1004, "PROLOGUE", 1, { before = "PROLOGUE_1", after = "PROLOGUE_2", map = "NIGHT_STREET", face = "HUSK", m_UseEventDeck = 1 })
dungeon(1005, "PROLOGUE_MARKET", 1, { after = "PROLOGUE_3", map = "NIGHT_MARKET", face = "SPITTER", m_UseEventDeck = 2 })
dungeon(1006, "PROLOGUE_BRIDGE", 1, { after = "PROLOGUE_4", map = "OLD_BRIDGE", face = "COLLECTOR", m_UseEventDeck = 3 })
dungeon(1007, "PROLOGUE_HOME", 1, { after = "PROLOGUE_END", map = "HARBOUR", face = "GUTTER_WALL", m_UseEventDeck = 4, m_RewardUserEXP = 20 })

-- Episode 1. Levels follow those of a squad that fights each stage once, and from the sixth stage on rise a little faster, so that a drill now and
-- then is worth the time. From the second stage on the missions of ordinary stages want speed and thrift, which nobody has by looking on:
-- `bench -- balance limits` tells which limits a squad hardly ever keeps by itself, and mostly under somebody who thinks.
story(1101, "LAST_TRAM", 1, { before = "LAST_TRAM", map = "NIGHT_STREET", face = "HUSK" })
story(1102, "WET_STREETS", 3, { before = "WET_STREETS", map = "NIGHT_STREET", face = "SPITTER", weather = "RAIN", first = { "TIME", 35 }, mission = { "COST", 11 } })
story(1103, "ROOF_BIRDS", 5, { before = "ROOF_BIRDS", map = "NIGHT_STREET", face = "CROW", first = { "TIME", 50 }, mission = { "COST", 18 } })
story(1104, "FISH_MARKET", 7, { after = "FISH_MARKET_END", map = "NIGHT_MARKET", face = "GUTTER_WALL", first = { "TIME", 60 }, mission = { "COST", 21 } })
story(1105, "TOLL_BRIDGE", 8, { before = "TOLL_BRIDGE", after = "TOLL_BRIDGE_END", map = "OLD_BRIDGE", boss = "TOLL_KEEPER", mission = { "TIME", 120 } })
story(1106, "NIGHT_SHIFT", 10, { before = "NIGHT_SHIFT", map = "HARBOUR", face = "COLLECTOR", first = { "TIME", 60 }, mission = { "COST", 18 } })
story(1107, "CHOIR_PRACTICE", 13, { before = "CHOIR_PRACTICE", map = "OLD_BRIDGE", face = "HYMNAL", first = { "TIME", 70 }, mission = { "COST", 24 } })
story(1108, "STOLEN_SHIP", 16, { before = "STOLEN_SHIP", map = "HARBOUR", boss = "SHIP_ANVIL", mission = { "DECKCOUNT_DEFENDER", 2 } })
story(1109, "CURFEW", 18, { before = "CURFEW", map = "NIGHT_STREET", face = "PALLBEARER", weather = "FOG", first = { "TIME", 95 }, mission = { "COST", 29 } })
story(1110, "TOWN_HALL", 20, { before = "TOWN_HALL", after = "TOWN_HALL_END", map = "TOWN_HALL", boss = "NIGHT_MAYOR", m_fGameTime = 240, mission = { "TIME", 115 },
    m_Intro = "ab_loading@PHASE_TRANSITION" })

-- Episode 2.
story(1201, "PIER_ONE", 23, { before = "PIER_ONE", map = "HARBOUR", face = "STOWAWAY", first = { "TIME", 65 }, mission = { "COST", 22 } })
story(1202, "COLD_STORAGE", 25, { before = "COLD_STORAGE", map = "NIGHT_MARKET", face = "MOTH", first = { "TIME", 80 }, mission = { "COST", 23 } })
story(1203, "POWDER_BARGE", 27, { map = "HARBOUR", face = "KEG_RUNNER", first = { "TIME", 60 }, mission = { "COST", 19 } })
story(1204, "GHOST_FERRY", 30, { before = "GHOST_FERRY", map = "HARBOUR", boss = "SHIP_VEIL", weather = "FOG", mission = { "COST", 42 } })
scene(1209, "KEEPERS_LOG", "INES")
story(1205, "CUSTOMS_HOUSE", 32, { before = "CUSTOMS_HOUSE", map = "TOWN_HALL", face = "COLLECTOR", first = { "RESPAWN", 6 }, mission = { "COST", 22 } })
story(1206, "PIER_NINE", 34, { before = "PIER_NINE", map = "HARBOUR", face = "CROW", weather = "HOME_GROUND", first = { "TIME", 65 }, mission = { "COST", 22 } })
story(1207, "LOW_TIDE", 36, { before = "LOW_TIDE", map = "WRECK_SANDS", face = "PALLBEARER", weather = "RAIN", first = { "TIME", 80 }, mission = { "COST", 26 } })
story(1208, "DARK_LIGHTHOUSE", 38, { before = "DARK_LIGHTHOUSE", after = "DARK_LIGHTHOUSE_END", map = "HARBOUR", boss = "PHAROS", m_fGameTime = 240, mission = { "TIME", 150 } })

-- Episode 3.
story(1301, "NO_DAWN", 41, { before = "NO_DAWN", map = "NIGHT_STREET", face = "HUSK", first = { "TIME", 80 }, mission = { "COST", 24 } })
story(1302, "MASKED_MARKET", 43, { before = "MASKED_MARKET", map = "NIGHT_MARKET", face = "STOWAWAY", first = { "TIME", 90 }, mission = { "COST", 28 } })
story(1303, "MURMURATION", 45, { before = "MURMURATION", map = "ROOFTOPS", face = "CROW", weather = "RAIN", first = { "TIME", 50 }, mission = { "COST", 18 } })
story(1304, "UNLIT_DUEL", 47, { before = "UNLIT_DUEL", after = "UNLIT_DUEL_END", map = "OLD_BRIDGE", boss = "LUCAN_UNLIT", weather = "BLACKOUT" })
scene(1309, "NIGHT_COUNCIL", "MAREN")
story(1305, "PROCESSION", 49, { before = "PROCESSION", map = "NIGHT_MARKET", face = "HYMNAL", first = { "TIME", 80 }, mission = { "COST", 25 } })
story(1306, "ALL_BRIDGES", 53, { before = "ALL_BRIDGES", map = "OLD_BRIDGE", face = "TOLL_KEEPER", weather = "FOG", first = { "RESPAWN", 7 }, mission = { "COST", 30 } })
story(1307, "THIRTEENTH_HOUR", 55, { before = "THIRTEENTH_HOUR", map = "TOWN_HALL", face = "PALLBEARER", weather = "BLACKOUT", first = { "RESPAWN", 8 }, mission = { "COST", 31 } })
story(1308, "FIRST_TRAM", 56, { before = "FIRST_TRAM", after = "FIRST_TRAM_END", map = "TOWN_HALL", boss = "NIGHT_MAYOR", m_fGameTime = 240, mission = { "TIME", 135 },
    m_Intro = "ab_loading@PHASE_TRANSITION" })

-- Daily drills: each gives much of one thing, and only one of them is for experience. Together they teach no more than three ordinary battles,
-- or a company that never misses one would outgrow the story's bosses.
local DRILLS = { 5, 15, 30, 50 }
ladder(4101, "SPARRING", DRILLS, { map = "NIGHT_STREET", boss = "SHIP_SWIFT" }, function(level) return { m_RewardUnitEXP = 2 * lesson(level) } end)
ladder(4201, "LOST", DRILLS, { map = "HARBOUR", face = "STOWAWAY", battle = "PIER_ONE" },
    function(level) return { m_RewardUnitEXP = lesson(level) // 2, m_RewardInformation_Min = 30 + level * 2 } end)
ladder(4301, "WATCH", DRILLS, { map = "NIGHT_MARKET", face = "GUTTER_WALL", battle = "FISH_MARKET" },
    function(level) return { m_RewardUnitEXP = lesson(level) // 2, m_RewardCredit_Min = 4000 + level * 300 } end)

-- Supply runs.
local RUNS = { 10, 25, 45 }
ladder(4401, "GLASSWORKS", RUNS, { map = "GLASSWORKS", face = "KEG_RUNNER" }, nil, { map = "GLASSWORKS", boss = "GUTTER_WALL", battle = "NIGHT_KILN" })
ladder(4501, "BREAKERS", RUNS, { map = "WRECK_SANDS", face = "NEEDLE" }, nil, { map = "WRECK_SANDS", boss = "NIGHT_CRANE", battle = "CHART_HOUSE" })
ladder(4601, "ARCHIVE", RUNS, { map = "ARCHIVE", face = "MOTH" }, nil, { map = "ARCHIVE", boss = "COLLECTOR", battle = "SEALED_RECORDS" })

-- Side stories.
scene(5101, "HOTEL_BELL", "GRETA")
mission(5102, "HOTEL_GUESTS", 20, { map = "NIGHT_STREET", face = "STOWAWAY", m_UseEventDeck = 11 })
mission(5103, "HOTEL_BALLROOM", 24, { map = "WALTZ_HALL", face = "HYMNAL", m_UseEventDeck = 11 })
mission(5104, "HOTEL_BILL", 28, { after = "HOTEL_BILL_END", map = "WALTZ_HALL", boss = "STOWAWAY", weather = "HOUSE_RULES" })
mission(5201, "ROOFS_LETTER", 30, { before = "PAPER_DART", map = "ROOFTOPS", face = "SPITTER", weather = "HIGH_GROUND" })
mission(5202, "ROOFS_CHIMNEYS", 33, { before = "ROOFS_CHIMNEYS", map = "ROOFTOPS", face = "GUTTER_WALL", weather = "FOG" })
mission(5203, "ROOFS_NEST", 36, { after = "ROOFS_NEST_END", map = "ROOFTOPS", boss = "SHIP_VEIL", weather = "HIGH_GROUND" })

-- Free contracts.
mission(5501, "JOB_CAT", 12, { after = "JOB_CAT_END", map = "NIGHT_MARKET", face = "CROW" })
mission(5502, "JOB_REMOVAL", 18, { before = "JOB_REMOVAL", map = "NIGHT_STREET", boss = "GUTTER_WALL", weather = "RAIN" })
mission(5503, "JOB_EXPRESS", 24, { map = "OLD_BRIDGE", boss = "PALLBEARER", mission = { "TIME", 60 } })
mission(5504, "JOB_STRIKE", 32, { map = "HARBOUR", boss = "OLD_DOROTHY", battle = "WORKSHOP_RIOT", weather = "OWN_TOOLS", mission = { "DECKCOUNT_MECHANIC", 2 } })

-- The festival.
mission(6101, "FESTIVAL_GATE", 4, { map = "NIGHT_MARKET", face = "HUSK", battle = "WET_STREETS" })
mission(6102, "FESTIVAL_STALLS", 10, { map = "NIGHT_MARKET", face = "GUTTER_WALL", battle = "FISH_MARKET" })
mission(6103, "FESTIVAL_MOTHS", 16, { map = "OLD_BRIDGE", face = "MOTH", battle = "MURMURATION", m_UseEventDeck = 12 })
mission(6104, "FESTIVAL_FIREWORKS", 24, { map = "NIGHT_STREET", face = "KEG_RUNNER", battle = "POWDER_BARGE" })
mission(6105, "FESTIVAL_FLOAT", 32, { map = "HARBOUR", boss = "SHIP_VEIL", battle = "GHOST_FERRY" })

-- Trials, each under the conditions of its deck.
mission(6601, "RULE_BUDGET", 30, { map = "NIGHT_STREET", face = "COLLECTOR", battle = "CUSTOMS_HOUSE", m_UseEventDeck = 13 })
mission(6602, "RULE_BOOTS", 38, { map = "HARBOUR", face = "PALLBEARER", battle = "PIER_NINE", m_UseEventDeck = 14 })
mission(6603, "RULE_FOUR", 50, { map = "TOWN_HALL", boss = "LUCAN_UNLIT", battle = "UNLIT_DUEL", m_UseEventDeck = 15 })

-- Personal and sealed cases. Once bought open they cost nothing, so they pay only for the first victory.
scene(8011, "CASE_MAREN_1", "MAREN")
dungeon(8012, "CASE_MAREN_2", 15, { map = "DROWNED_LINE", face = "HUSK", weather = "RAIN" })
dungeon(8013, "CASE_MAREN_3", 40, { after = "CASE_MAREN_END", map = "NIGHT_STREET", boss = "HUSK" })
scene(8021, "CASE_ILSE_1", "ILSE")
dungeon(8022, "CASE_ILSE_2", 12, { map = "OLD_BRIDGE", boss = "TOLL_KEEPER", battle = "TOLL_BRIDGE" })
dungeon(8023, "CASE_ILSE_3", 40, { after = "CASE_ILSE_END", map = "TOWN_HALL", face = "HYMNAL", battle = "PROCESSION" })
dungeon(8031, "CASE_TOBIN_1", 5, { before = "CASE_TOBIN_1", map = "TOWN_HALL", face = "HUSK" })
dungeon(8032, "CASE_TOBIN_2", 18, { after = "CASE_TOBIN_END", map = "HARBOUR", boss = "SHIP_ANVIL" })
dungeon(8041, "CASE_WREN_1", 5, { map = "ROOFTOPS", face = "CROW", battle = "ROOF_BIRDS" })
dungeon(8042, "CASE_WREN_2", 18, { after = "CASE_WREN_END", map = "ROOFTOPS", face = "CROW", battle = "MURMURATION" })
dungeon(8051, "CASE_SUNA_1", 10, { before = "CASE_SUNA_1", map = "OLD_BRIDGE", boss = "COLLECTOR" })
dungeon(8052, "CASE_SUNA_2", 22, { after = "CASE_SUNA_END", map = "HARBOUR", face = "PALLBEARER", battle = "LOW_TIDE" })
dungeon(8061, "CASE_LUCAN_1", 10, { map = "NIGHT_MARKET", face = "STOWAWAY", battle = "MASKED_MARKET" })
dungeon(8062, "CASE_LUCAN_2", 22, { after = "CASE_LUCAN_END", map = "TOWN_HALL", boss = "LUCAN_UNLIT", battle = "UNLIT_DUEL" })
dungeon(8511, "SEALED_COMPANY_1", 20, { before = "SEALED_COMPANY", map = "NIGHT_STREET", face = "HUSK", battle = "CURFEW" })
dungeon(8512, "SEALED_COMPANY_2", 26, { after = "SEALED_COMPANY_END", map = "OLD_BRIDGE", face = "TOLL_KEEPER", battle = "ALL_BRIDGES" })
dungeon(8521, "SEALED_NOTEBOOK_1", 34, { before = "SEALED_NOTEBOOK", map = "HARBOUR", face = "STOWAWAY", battle = "PIER_ONE" })
dungeon(8522, "SEALED_NOTEBOOK_2", 40, { after = "SEALED_NOTEBOOK_END", map = "NIGHT_MARKET", face = "COLLECTOR", battle = "MASKED_MARKET" })
dungeon(8531, "SEALED_ELECTION_1", 58, { before = "SEALED_ELECTION", map = "TOWN_HALL", face = "HYMNAL", battle = "PROCESSION" })
dungeon(8532, "SEALED_ELECTION_2", 64, { after = "SEALED_ELECTION_END", map = "TOWN_HALL", boss = "NIGHT_MAYOR", battle = "FIRST_TRAM", m_fGameTime = 240 })

-- Steps of a run or a palace, which pay for them.
dungeon(2101, "WAY_HOME_1", 34, { map = "NIGHT_MARKET", face = "GUTTER_WALL", texts = "FISH_MARKET" })
dungeon(2102, "WAY_HOME_2", 36, { map = "OLD_BRIDGE", boss = "TOLL_KEEPER", texts = "TOLL_BRIDGE" })

-- The battles of a palace, each with a squad that is put together for it, in its ballroom unless another place is named. They pay a little; the palace itself pays at its end.
local function palace(firstId, name, levels, battles)
    for n, battle in ipairs(battles) do
        local level, row = levels[1] + (levels[2] - levels[1]) * (n - 1) // 3, { map = battle[3] or "WALTZ_HALL", texts = battle[2], m_UseEventDeck = 41 }
        row[n < 4 and "face" or "boss"], row.m_fGameTime = battle[1], n == 4 and 240 or nil
        row.m_RewardUserEXP, row.m_RewardUnitEXP, row.m_RewardCredit_Min, row.m_RewardCredit_Max = 20 + level, 80 + level * 20, level * 40, level * 50
        row.m_RewardGroupID_1, row.m_fRewardRate_1 = level < 36 and HARBOUR_FINDS or RARE_FINDS, 5000
        dungeon(firstId + n - 1, name .. "_" .. n, level, row)
    end
end

palace(3101, "BELFRY", { 26, 36 }, { { "HYMNAL", "CHOIR_PRACTICE" }, { "CROW", "MURMURATION" }, { "MOTH", "COLD_STORAGE" }, { "CHANDELIER", "BELFRY_WALTZ" } })
palace(3105, "DOORS", { 38, 42 }, { { "STOWAWAY", "MASKED_MARKET" }, { "HUSK", "NO_DAWN" }, { "PALLBEARER", "PROCESSION" }, { "LUCAN_UNLIT", "UNLIT_DUEL", "OLD_BRIDGE" } })
palace(3109, "THIRTEENTH_FLOOR", { 52, 60 }, { { "COLLECTOR", "CUSTOMS_HOUSE" }, { "KEG_RUNNER", "POWDER_BARGE" }, { "TOLL_KEEPER", "ALL_BRIDGES" }, { "NIGHT_MAYOR", "FIRST_TRAM" } })

-- The bosses of raids and of a guild's season: a squad does not beat one in a single battle.
local function raid(id, boss, level, kind)
    dungeon(id, "RAID_" .. boss, level, { m_DungeonType = kind or "NDT_RAID", map = "WRECK_SANDS", boss = boss, texts = "BOSS_" .. boss, battle = "RAID_" .. boss, m_fGameTime = 180 })
end

raid(3201, "NIGHT_CRANE", 16)
raid(3202, "FIGUREHEAD", 31)
raid(3203, "LAMP_WHALE", 44)
raid(3204, "CHANDELIER", 58)
raid(3205, "DROWNED_DIVER", 25, "NDT_SOLO_RAID")

-- The great bosses, each in its own place. Modes that want them at other levels add rows with `texts` of these.
dungeon(3301, "BOSS_DROWNED_DIVER", 20, { map = "DROWNED_LINE", boss = "DROWNED_DIVER", m_fGameTime = 240 })
dungeon(3302, "BOSS_NIGHT_CRANE", 25, { map = "HARBOUR", boss = "NIGHT_CRANE", m_fGameTime = 240 })
dungeon(3303, "BOSS_FIGUREHEAD", 30, { map = "WRECK_SANDS", boss = "FIGUREHEAD", m_fGameTime = 240 })
dungeon(3304, "BOSS_LAMP_WHALE", 35, { map = "WRECK_SANDS", boss = "LAMP_WHALE", m_fGameTime = 240 })
dungeon(3305, "BOSS_CHANDELIER", 40, { map = "WALTZ_HALL", boss = "CHANDELIER", m_fGameTime = 240 })

-- The boss battle, for points: each season brings three of them, at three levels each. For these levels `bench -- hunts` fights with squads of the
-- power that LUA_FIERCE_BOSS_GROUP_TEMPLET advises.
for number, boss in ipairs {
    { "DROWNED_DIVER", "DROWNED_LINE", { 31, 67, 84 } }, { "NIGHT_CRANE", "HARBOUR", { 32, 74, 93 } }, { "FIGUREHEAD", "WRECK_SANDS", { 28, 62, 79 } },
    { "LAMP_WHALE", "WRECK_SANDS", { 28, 65, 82 } }, { "CHANDELIER", "WALTZ_HALL", { 27, 59, 76 } },
} do
    for step, level in ipairs(boss[3]) do
        dungeon(3300 + 10 * number + step, "SEASON_" .. boss[1] .. "_" .. step, level, {
            m_DungeonType = "NDT_FIERCE", map = boss[2], boss = boss[1], texts = "BOSS_" .. boss[1], m_fGameTime = 240, m_UseEventDeck = 31,
        })
    end
end

-- The arenas of a guild's session. Whoever wins all three medals has met both missions.
local function arena(number, name, level, deck, row)
    local second = take(row, "mission")
    row.m_DGMissionType_1, row.m_DGMissionValue_1 = "DGMT_SHIP_HP_DAMAGE", 30
    row.m_DGMissionType_2, row.m_DGMissionValue_2 = "DGMT_" .. second[1], second[2]
    row.m_UseEventDeck = deck
    row.m_RewardCredit_Min, row.m_RewardCredit_Max = 200 * level, 250 * level
    dungeon(3600 + number, "ARENA_" .. name, level, row)
end

arena(1, "ROOFTOPS", 48, 51, { map = "ROOFTOPS", face = "CROW", battle = "MURMURATION", mission = { "TIME", 100 } })
arena(2, "MARKET", 50, 52, { map = "NIGHT_MARKET", face = "COLLECTOR", battle = "CUSTOMS_HOUSE", mission = { "COST", 40 } })
arena(3, "BRIDGE", 55, 53, { map = "OLD_BRIDGE", boss = "TOLL_KEEPER", battle = "TOLL_BRIDGE", mission = { "TIME", 110 } })
arena(4, "HARBOUR", 50, 54, { map = "HARBOUR", face = "PALLBEARER", battle = "PIER_NINE", mission = { "RESPAWN", 12 } })
arena(5, "CHIMNEYS", 64, 51, { map = "ROOFTOPS", face = "HUSK", battle = "NO_DAWN", weather = "GALE", mission = { "COST", 45 } })
arena(6, "BACK_ROOMS", 58, 53, { map = "NIGHT_MARKET", face = "STOWAWAY", battle = "MASKED_MARKET", mission = { "TIME", 110 } })
arena(7, "TOLLGATE", 58, 54, { map = "OLD_BRIDGE", face = "HYMNAL", battle = "PROCESSION", weather = "SNOW", mission = { "RESPAWN", 12 } })
arena(8, "DRY_DOCK", 66, 52, { map = "DRY_DOCK", face = "MOTH", battle = "COLD_STORAGE", mission = { "TIME", 120 } })

-- The bosses that a whole guild fights.
for stage, boss in ipairs {
    { "DROWNED_DIVER", "DROWNED_LINE" }, { "NIGHT_CRANE", "HARBOUR" }, { "FIGUREHEAD", "WRECK_SANDS" }, { "LAMP_WHALE", "WRECK_SANDS" },
    { "CHANDELIER", "WALTZ_HALL" },
} do
    dungeon(3610 + stage, "GUILD_" .. boss[1], 26 + 8 * stage, {
        m_DungeonType = "NDT_RAID", map = boss[2], boss = boss[1], texts = "BOSS_" .. boss[1], battle = "GUILD_" .. boss[1], m_fGameTime = 180,
    })
end

-- The stages of the trims: two levels of a trim share a dungeon, and thirty dungeons make a stage. LUA_TRIM_DUNGEON counts their ids in the same way.
-- The last two figures are the enemies' levels at both ends, for which `bench -- trims` fights with squads of the advised power.
-- Squads learn in them; all else is paid at the end of the run.
local TRIMS = {
    { { "TOLL_KEEPER", "TOLL_BRIDGE", "OLD_BRIDGE", 21, 71 }, { "SHIP_ANVIL", "STOLEN_SHIP", "HARBOUR", 12, 52 }, { "NIGHT_MAYOR", "TOWN_HALL", "TOWN_HALL", 19, 73 } },
    { { "PHAROS", "DARK_LIGHTHOUSE", "HARBOUR", 17, 58 }, { "FIGUREHEAD", "BOSS_FIGUREHEAD", "WRECK_SANDS", 21, 70 }, { "DROWNED_DIVER", "BOSS_DROWNED_DIVER", "DROWNED_LINE", 24, 67 } },
    { { "LUCAN_UNLIT", "UNLIT_DUEL", "OLD_BRIDGE", 12, 55 }, { "NIGHT_CRANE", "BOSS_NIGHT_CRANE", "HARBOUR", 29, 84 }, { "CHANDELIER", "BOSS_CHANDELIER", "WALTZ_HALL", 21, 69 } },
}

for trim, stages in ipairs(TRIMS) do
    for stage, place in ipairs(stages) do
        for step = 0, 29 do
            local ten, first, last = step // 5 + 1, place[4], place[5]
            dungeon(34000 + step % 5 * 1000 + trim * 100 + stage * 10 + ten, "TRIM_" .. trim .. "_" .. stage .. "_" .. 2 * step + 1, first + (last - first) * step // 29, {
                m_DungeonType = "NDT_TRIM", boss = place[1], texts = place[2], map = place[3], m_fGameTime = 180, m_RewardUnitEXP = 600 + ten * 600,
            })
        end
    end
end

-- The sectors of dives. The depth says how strong their enemies are; squads learn in them, all else is paid at the bottom.
local function sector(id, name, texts, row)
    row.texts, row.map, row.m_RewardUnitEXP, row.m_fGameTime = texts, "DROWNED_LINE", 1200, row.boss and 240 or 180
    dungeon(id, "DIVE_" .. name, 30, row)
end

sector(3401, "HUSKS", "WET_STREETS", { face = "HUSK" })
sector(3402, "LOW_TIDE", "LOW_TIDE", { face = "COLLECTOR" })
sector(3403, "CURFEW", "CURFEW", { face = "PALLBEARER" })
sector(3404, "WALLS", "FISH_MARKET", { face = "GUTTER_WALL" })
sector(3405, "STOWAWAYS", "PIER_ONE", { face = "STOWAWAY" })
sector(3406, "MOTHS", "COLD_STORAGE", { face = "MOTH" })
sector(3407, "TOLL_KEEPER", "TOLL_BRIDGE", { boss = "TOLL_KEEPER" })
sector(3408, "LUCAN_UNLIT", "UNLIT_DUEL", { boss = "LUCAN_UNLIT" })
sector(3409, "MAYOR", "TOWN_HALL", { boss = "NIGHT_MAYOR" })
for index, name in ipairs { "DROWNED_DIVER", "LAMP_WHALE", "FIGUREHEAD", "NIGHT_CRANE", "CHANDELIER" } do
    sector(3410 + index, "BOSS_" .. name, "BOSS_" .. name, { boss = name, battle = index == 1 and "DIVE_DIVER" or nil })
end

-- On the tiles of warfare maps. Squads learn in them; all else is paid at the end of the map.
local function post(id, name, level, row)
    row.m_RewardUnitEXP = 80 + level * 20
    dungeon(id, "WF_" .. name, level, row)
end

-- A ship that sails the map as squads do: without a face of its own, it shows itself.
local function raider(id, name, level, ship, map)
    post(id, name, level, { m_DungeonType = "NDT_BOSS_KILL", map = map, texts = "RAIDER_" .. ship })
end

post(7101, "CANAL_HUSKS", 7, { map = "OLD_BRIDGE", face = "HUSK", texts = "WET_STREETS" })
post(7102, "CANAL_BIRDS", 8, { map = "OLD_BRIDGE", face = "CROW", texts = "ROOF_BIRDS" })
post(7111, "LOCK_PATROL", 14, { map = "OLD_BRIDGE", face = "GUTTER_WALL", texts = "FISH_MARKET" })
post(7112, "LOCK_KEEPER", 16, { map = "OLD_BRIDGE", boss = "TOLL_KEEPER", texts = "TOLL_BRIDGE" })
post(7121, "FERRY_HUNTERS", 22, { map = "HARBOUR", face = "CROW", texts = "ROOF_BIRDS" })
raider(7122, "FERRY_SWIFT", 28, "SWIFT", "HARBOUR")
post(7131, "MAST_COLLECTORS", 24, { map = "HARBOUR", face = "COLLECTOR", texts = "NIGHT_SHIFT" })
post(7132, "MAST_CHOIR", 26, { map = "HARBOUR", face = "HYMNAL", texts = "CHOIR_PRACTICE" })
post(7141, "PIER_STOWAWAYS", 36, { map = "HARBOUR", face = "STOWAWAY", texts = "PIER_ONE" })
raider(7142, "PIER_ANVIL", 38, "ANVIL", "HARBOUR")
post(7151, "BEACON_MOTHS", 36, { map = "OLD_BRIDGE", face = "MOTH", texts = "COLD_STORAGE" })
raider(7152, "BEACON_VEIL", 38, "VEIL", "OLD_BRIDGE")
post(7161, "WRECK_KEGS", 42, { map = "WRECK_SANDS", face = "KEG_RUNNER", texts = "POWDER_BARGE" })
raider(7162, "WRECK_ANVIL", 44, "ANVIL", "WRECK_SANDS")
post(7163, "WRECK_LUCAN", 46, { map = "WRECK_SANDS", boss = "LUCAN_UNLIT", texts = "UNLIT_DUEL" })
post(7171, "TIDE_BEARERS", 48, { map = "DROWNED_LINE", face = "PALLBEARER", texts = "CURFEW" })
raider(7172, "TIDE_LANTERN", 50, "LANTERN", "HARBOUR")
post(7173, "TIDE_MAYOR", 52, { map = "TOWN_HALL", boss = "NIGHT_MAYOR", texts = "TOWN_HALL", m_fGameTime = 240 })

-- For developers, and for trying out a unit.
dungeon(9001, "TEST", 1, { map = "NIGHT_STREET", boss = "SHIP_LANTERN" })
table.insert(m_dicZVMDungeonTempletByStrID, {
    m_DungeonID = 9002, m_DungeonStrID = "ZVM_BATTLE_PRACTICE", m_DungeonTempletFileName = "LUA_BATTLE_PRACTICE",
    m_DungeonMapStrID = "AB_MAP_NIGHT_STREET", m_DungeonType = "NDT_BOSS_KILL",
    m_DungeonName = "SI_DUNGEON_PRACTICE_NAME", m_DungeonDesc = "SI_DUNGEON_PRACTICE_DESC",
})
