-- The stages. Each row also carries the columns of its episode and act.

m_dicZVCEpisodeTempletByID = {}

local CREDIT, ZERODUZE, INFORMATION, QUARTZ, FESTIVAL_TOKEN = 1, 2, 3, 101, 601
local CONTRACT, TUNING_KIT, TRAINING, ADVANCED_TRAINING, SPECIAL_CONTRACT = 1001, 1013, 1018, 1019, 1021
local COFFEE, DINNER, SET_KIT, ARMOURY_CRATE = 1031, 1032, 1035, 2002
local GLASS, WIRE, GEAR, NIGHT_CORE, HULL_PLATE, LAMP_ENGINE, FOG_CHART = 1061, 1062, 1063, 1064, 1071, 1072, 1073

-- Rewards are { type, id, count }.
local function item(id, count) return { "RT_MISC", id, count } end
local function unit(id) return { "RT_UNIT", id, 1 } end
local function gear(id) return { "RT_EQUIP", id, 1 } end
local function ship(id) return { "RT_SHIP", id, 1 } end

-- What a stage waits for.
local function after(stage) return { "SURT_CLEAR_STAGE", stage } end
local function level(least) return { "SURT_PLAYER_LEVEL", least } end

local episode, act, index, number, scenes, previous

-- The stages that follow belong to it. `prizes` are given for 30, 60 and 100 percent of its medals.
local function begin(id, name, category, prizes, columns)
    episode = columns or {}
    episode.name, episode.m_EpisodeID, episode.m_EpisodeStrID, episode.m_EPCategory = name, id, "EP_" .. name, category
    episode.m_EpisodeTitle, episode.m_EpisodeName = "SI_EPISODE_" .. name .. "_TITLE", "SI_EPISODE_" .. name .. "_NAME"
    episode.m_EPThumbnail, episode.m_Difficulty = name, episode.m_Difficulty or "NORMAL"
    episode.m_CompleteType = episode.m_CompleteType or (prizes and "MEDAL")
    for n, prize in ipairs(prizes or {}) do
        episode["m_CompleteRate_" .. n] = ({ 30, 60, 100 })[n]
        episode["m_RewardType_" .. n], episode["m_RewardID_" .. n], episode["m_RewardValue_" .. n] = table.unpack(prize)
    end
    act, index, number, scenes, previous = 1, 0, 0, 0, nil
end

local function nextAct() act, index, number = act + 1, 0, 0 end

-- Short for the columns that most stages have; any other is written as it is.
local SHORT = {
    needs = function(row, need) row.m_UnlockReqType, row.m_UnlockReqValue = table.unpack(need) end,
    ticket = function(row, id) row.m_StageReqItemID, row.m_StageReqItemCount, row.m_bActiveBattleSkip = id, 1, true end,
    energy = function(row, count) row.m_StageReqItemID, row.m_StageReqItemCount, row.m_bActiveBattleSkip = ZERODUZE, count, true end,
    price = function(row, count) row.m_UnlockItemID, row.m_UnlockItemPrice = INFORMATION, count end,
    first = function(row, prize) row.m_FirstReward_Type, row.m_FirstReward_ID, row.m_FirstRewardQuantity = table.unpack(prize) end,
    medals = function(row, prize) row.m_allStarRewardType, row.m_allStarRewardID, row.m_allStarRewardValue = table.unpack(prize) end,
    -- One victory in five brings it, once.
    lucky = function(row, prize)
        row.m_OneTimeRewardType_1, row.m_OneTimeRewardId_1, row.m_OneTimeRewardCount_1 = table.unpack(prize)
        row.m_OneTimeRewardProbability_1 = 2000
    end,
    -- Every victory brings between that count and twice as many.
    yields = function(row, prize)
        row.m_MainRewardType, row.m_MainRewardID, row.m_MainRewardMin = table.unpack(prize)
        row.m_MainRewardMax, row.m_MainRewardProbability = 2 * prize[3], 10000
    end,
    bonus = function(row, kind) row.RewardTuningType, row.m_BuffRatio = kind, 50 end,
    -- Watched, not fought: it names who is shown, and is numbered apart.
    scene = function(row, who) row.m_StageCharStr = "AB_UNIT_ILLUST_" .. who end,
}

-- Unless it says otherwise, a stage waits for the one before it. Nothing waits for a map.
local function stage(id, dungeon, given)
    index = index + 1
    if given.scene then scenes = scenes + 1 elseif not given.m_StageUINum then number = number + 1 end
    given.needs = given.needs or (previous and after(previous))
    local row = {
        m_ActID = act, m_ActName = "SI_ACT_" .. episode.name .. "_" .. act .. "_NAME", m_ActThumbnailFileName = episode.name .. "_" .. act,
        m_StageID = id, m_StageStrID = "STAGE_" .. dungeon, m_StageIndex = index, m_StageUINum = given.scene and scenes or number,
        m_StageType = "ST_DUNGEON", m_StageBattleStrID = "ZVM_DUNGEON_" .. dungeon,
        m_StageDesc = "SI_DUNGEON_" .. (given.texts or dungeon) .. "_DESC",
        m_StageBasicUnlockType = given.needs and "SBUT_LOCK" or "SBUT_OPEN", m_UnlockReqType = "SURT_ALWAYS_UNLOCKED",
    }
    for key, value in pairs(episode) do row[key] = value end
    for key, value in pairs(given) do
        if SHORT[key] then SHORT[key](row, value) end
    end
    for key, value in pairs(given) do
        if not SHORT[key] then row[key] = value end
    end
    if given.map then
        -- Played on a map of tiles, where a resupply costs a quarter of the entry.
        row.m_StageType, row.m_StageBattleStrID, row.m_StageDesc = "ST_WARFARE", "ZVM_WARFARE_" .. dungeon, "SI_WARFARE_" .. dungeon .. "_DESC"
        row.m_StageReqSupply, row.m_bActiveBattleSkip = math.max(1, row.m_StageReqItemCount // 4), nil
    else
        previous = id
    end
    row.name, row.texts, row.map = nil, nil, nil
    table.insert(m_dicZVCEpisodeTempletByID, row)
end

-- A squad of its own takes a ship of its own, and from the second map on there is work for several.
local ANVIL, SWIFT = 21022, 21005

-- The main story. Players see the number of an episode as its id less one. An entry is { stage, dungeon, columns }.
local STORY = {
    { id = 2, name = "CITY", energy = 10, prizes = { item(QUARTZ, 100), item(CONTRACT, 5), unit(1021) }, acts = {
        {
            { 11301, "LAST_TRAM" },
            { 11302, "WET_STREETS", { yields = item(COFFEE, 1) } },
            { 11303, "ROOF_BIRDS", { first = unit(1023), yields = item(GLASS, 1) } },
            { 11304, "FISH_MARKET", { yields = item(WIRE, 1), bonus = "Credit" } },
            { 11305, "TOLL_BRIDGE", { first = gear(51202), yields = item(GEAR, 1), lucky = item(CONTRACT, 1) } },
            { 11321, "BACK_CANAL", { map = true, first = item(QUARTZ, 60), yields = item(HULL_PLATE, 1) } },
        }, {
            { 11306, "NIGHT_SHIFT", { first = unit(1022), yields = item(TRAINING, 1) } },
            { 11307, "CHOIR_PRACTICE", { yields = item(GLASS, 1), bonus = "UnitExp" } },
            { 11308, "STOLEN_SHIP", { first = ship(ANVIL), yields = item(HULL_PLATE, 2), lucky = item(LAMP_ENGINE, 2) } },
            { 11309, "CURFEW", { yields = item(COFFEE, 2) } },
            { 11310, "TOWN_HALL", { first = unit(1010), yields = item(TUNING_KIT, 1), lucky = item(ARMOURY_CRATE, 1) } },
            { 11322, "CANAL_DISTRICT", { map = true, first = item(QUARTZ, 80), yields = item(HULL_PLATE, 2) } },
        } } },
    { id = 3, name = "HARBOUR", energy = 20, prizes = { item(QUARTZ, 150), item(ARMOURY_CRATE, 2), unit(1025) }, acts = {
        {
            { 11401, "PIER_ONE", { yields = item(WIRE, 2) } },
            { 11402, "COLD_STORAGE", { yields = item(DINNER, 1), bonus = "UnitExp" } },
            { 11403, "POWDER_BARGE", { first = gear(53103), yields = item(GEAR, 2) } },
            { 11404, "GHOST_FERRY", { yields = item(LAMP_ENGINE, 1), lucky = item(FOG_CHART, 2) } },
            { 11421, "NIGHT_FERRY", { map = true, first = ship(SWIFT), yields = item(HULL_PLATE, 3) } },
            { 11409, "KEEPERS_LOG", { scene = "INES" } },
        }, {
            { 11405, "CUSTOMS_HOUSE", { yields = item(TRAINING, 2), bonus = "Credit" } },
            { 11406, "PIER_NINE", { first = unit(1024), yields = item(HULL_PLATE, 3) } },
            { 11407, "LOW_TIDE", { yields = item(GLASS, 3), bonus = "UserExp" } },
            { 11408, "DARK_LIGHTHOUSE", { first = unit(1026), yields = item(TUNING_KIT, 1), lucky = item(NIGHT_CORE, 3) } },
            { 11422, "SIGNAL_MASTS", { map = true, first = item(QUARTZ, 100), yields = item(LAMP_ENGINE, 2) } },
        } } },
    { id = 4, name = "LONG_NIGHT", energy = 28, prizes = { item(QUARTZ, 200), item(SPECIAL_CONTRACT, 2), unit(1015) }, acts = {
        {
            { 11501, "NO_DAWN", { yields = item(DINNER, 1), bonus = "UnitExp" } },
            { 11502, "MASKED_MARKET", { yields = item(WIRE, 4), bonus = "Credit" } },
            { 11503, "MURMURATION", { first = gear(51104), yields = item(GLASS, 4) } },
            { 11504, "UNLIT_DUEL", { first = unit(1013), yields = item(SET_KIT, 1), lucky = gear(51354) } },
            { 11521, "PIER_HEAD", { map = true, first = item(QUARTZ, 100), yields = item(LAMP_ENGINE, 3) } },
            { 11509, "NIGHT_COUNCIL", { scene = "DIRECTOR" } },
        }, {
            { 11505, "PROCESSION", { yields = item(ADVANCED_TRAINING, 1) } },
            { 11506, "ALL_BRIDGES", { yields = item(GEAR, 4), bonus = "UserExp" } },
            { 11507, "THIRTEENTH_HOUR", { yields = item(FOG_CHART, 1) } },
            { 11508, "FIRST_TRAM", { first = item(QUARTZ, 1000), yields = item(NIGHT_CORE, 1), lucky = gear(51154) } },
            { 11522, "SPRING_TIDE", { map = true, first = item(QUARTZ, 200), yields = item(FOG_CHART, 2) } },
        } } },
}

local DROP_OF_THE_MONTH, HARD = 11, 50

-- The hard stages are the same battles, 50 ids further, without the scenes; they pay quartz and twice the yield.
local function tell(story, opener, isHard)
    local fought = 0
    for n, entries in ipairs(story.acts) do
        if n > 1 then nextAct() end
        for _, entry in ipairs(entries) do
            local id, dungeon, given = entry[1], entry[2], {}
            for key, value in pairs(entry[3] or {}) do given[key] = value end
            if not given.map then given.needs, opener = opener, nil end
            if given.scene then
                given.first = item(QUARTZ, 20)
                if not isHard then stage(id, dungeon, given) end
            elseif given.map then
                given.energy, given.medals = story.energy + 10, item(QUARTZ, 30)
                if not isHard then stage(id, dungeon, given) end
            else
                fought = fought + 1
                given.energy, given.medals = story.energy + fought - 1 + (isHard and 15 or 0), item(QUARTZ, isHard and 30 or 20)
                given.first = not isHard and given.first or item(QUARTZ, (isHard and 60 or 30) + fought * 5)
                if n == 2 then given.m_EventDropIndex_1, given.m_EventDropProbability_1 = DROP_OF_THE_MONTH, 1500 end
                if isHard then
                    given.texts, given.lucky, given.m_EnterLimit = dungeon, nil, 5
                    given.m_RestoreLimit, given.m_RestoreLimitReqItemID, given.m_RestoreLimitReqItemCount = 2, QUARTZ, 20
                    given.yields = given.yields and item(given.yields[2], 2 * given.yields[3])
                end
                stage(isHard and id + HARD or id, isHard and dungeon .. "_HARD" or dungeon, given)
            end
        end
    end
end

local ending
for _, story in ipairs(STORY) do
    begin(story.id, story.name, "EC_MAINSTREAM", story.prizes)
    if not ending then
        -- Whoever is new begins here, with a squad that is lent. Nothing waits for it.
        for n, part in ipairs { { "", "MAREN" }, { "_MARKET", "TOBIN" }, { "_BRIDGE", "ILSE" }, { "_HOME", "WREN" } } do
            stage(11210 + n, "PROLOGUE" .. part[1], { m_StageUINum = n, m_StageSubType = "SST_TUTORIAL",
                m_StageCharStr = "AB_UNIT_ILLUST_" .. part[2], m_bNoAutoRepeat = true, m_StageReqItemID = ZERODUZE, m_StageReqItemCount = 1 })
        end
        previous = nil
    end
    tell(story, ending and after(ending), false)
    ending = previous
    begin(story.id, story.name, "EC_MAINSTREAM", { item(QUARTZ, 200), item(NIGHT_CORE, 5), item(SPECIAL_CONTRACT, 3) }, { m_Difficulty = "HARD" })
    tell(story, after(ending), true)
end

-- Daily drills, entered with their tickets. The first has a target that is always free.
for _, drill in ipairs { { 101, "TRAINING", "SPARRING", 15, 12010 }, { 103, "WATCH", "WATCH", 16, 12030 }, { 102, "LOST", "LOST", 17, 12020 } } do
    local id, name, dungeon, ticket, before = table.unpack(drill)
    begin(id, name, "EC_DAILY")
    if id == 101 then
        stage(12001, "TEST", { m_StageSubType = "SST_PRACTICE" })
        number, previous = 0, nil
    end
    for step = 1, 4 do
        stage(before + step, dungeon .. "_" .. step, { texts = dungeon, ticket = ticket, first = item(QUARTZ, 10 * step) })
    end
end

-- Supply runs. The richest stage of each is open on four days of the week.
for _, run in ipairs {
    { 601, "GLASSWORKS", { item(GLASS, 4), item(WIRE, 6), item(NIGHT_CORE, 2) }, { "MON", "THU", "SAT", "SUN" } },
    { 602, "BREAKERS", { item(HULL_PLATE, 5), item(LAMP_ENGINE, 3), item(FOG_CHART, 2) }, { "TUE", "FRI", "SAT", "SUN" } },
    { 603, "ARCHIVE", { item(TRAINING, 3), item(TRAINING, 6), item(ADVANCED_TRAINING, 3) }, { "WED", "FRI", "SAT", "SUN" } },
} do
    local id, name, yields, days = table.unpack(run)
    begin(id, name, "EC_SUPPLY")
    for step, yield in ipairs(yields) do
        stage(id * 10 + 10000 + step, name .. "_" .. step, { texts = name, needs = step == 1 and level(6 + (id - 601) * 2) or nil,
            energy = 10 + 10 * step, yields = yield, first = item(QUARTZ, 20), medals = item(QUARTZ, 20), m_EnterLimit = 5,
            m_EnterLimitDays = step == 3 and days or nil, m_StageDesc = step == 3 and "SI_DUNGEON_" .. name .. "_3_DESC" or nil })
    end
end

-- Side stories. Their endings are bought open.
begin(201, "HOTEL", "EC_SIDESTORY", { item(QUARTZ, 60), item(DINNER, 5), unit(1018) })
stage(14101, "HOTEL_BELL", { needs = after(11310), scene = "GRETA", first = item(QUARTZ, 20) })
stage(14102, "HOTEL_GUESTS", { energy = 20, first = item(QUARTZ, 40), medals = item(QUARTZ, 20), yields = item(COFFEE, 2) })
stage(14103, "HOTEL_BALLROOM", { energy = 22, first = item(QUARTZ, 40), medals = item(QUARTZ, 20), yields = item(DINNER, 1) })
stage(14104, "HOTEL_BILL", { energy = 24, price = 60, first = item(CREDIT, 90000), medals = item(QUARTZ, 20), bonus = "Credit" })

begin(202, "ROOFS", "EC_SIDESTORY", { item(QUARTZ, 60), item(TUNING_KIT, 5), unit(1006) })
stage(14201, "ROOFS_LETTER", { needs = after(11408), energy = 24, first = item(QUARTZ, 40), medals = item(QUARTZ, 20), yields = item(GLASS, 3) })
stage(14202, "ROOFS_CHIMNEYS", { energy = 26, first = unit(1028), medals = item(QUARTZ, 20), yields = item(WIRE, 3) })
stage(14203, "ROOFS_NEST", { energy = 28, price = 90, first = item(CONTRACT, 5), medals = item(QUARTZ, 20), yields = item(FOG_CHART, 1) })

begin(301, "ODD_JOBS", "EC_FIELD", { item(CREDIT, 30000), item(CREDIT, 60000), item(QUARTZ, 200) })
stage(15101, "JOB_CAT", { needs = after(11305), energy = 16, first = item(CREDIT, 10000), medals = item(QUARTZ, 20), bonus = "Credit" })
stage(15102, "JOB_REMOVAL", { energy = 20, first = item(CREDIT, 15000), medals = item(QUARTZ, 20), bonus = "UnitExp" })
stage(15103, "JOB_EXPRESS", { energy = 22, first = item(CREDIT, 20000), medals = item(QUARTZ, 40), m_StageSubType = "SST_TIMEATTACK" })
stage(15104, "JOB_STRIKE", { energy = 26, first = unit(1012), medals = item(QUARTZ, 20), yields = item(GEAR, 4) })
stage(15111, "LAST_BEACON", { map = true, energy = 34, first = item(QUARTZ, 100), medals = item(QUARTZ, 30), yields = item(NIGHT_CORE, 1) })
stage(15112, "WRECK_SANDS", { map = true, energy = 40, first = item(QUARTZ, 150), medals = item(QUARTZ, 40), yields = item(NIGHT_CORE, 2),
    m_EnterLimit = 2, m_RestoreLimit = 1, m_RestoreLimitReqItemID = QUARTZ, m_RestoreLimitReqItemCount = 30 })

begin(401, "FESTIVAL", "EC_EVENT", { item(FESTIVAL_TOKEN, 100), item(FESTIVAL_TOKEN, 200), item(SPECIAL_CONTRACT, 1) })
for step, dungeon in ipairs { "GATE", "STALLS", "MOTHS", "FIREWORKS", "FLOAT" } do
    stage(17100 + step, "FESTIVAL_" .. dungeon, { needs = step == 1 and after(11303) or nil, energy = 8 + 4 * step,
        first = item(QUARTZ, 40), medals = item(FESTIVAL_TOKEN, 30), yields = item(FESTIVAL_TOKEN, 5 * step),
        m_StageSubType = dungeon == "MOTHS" and "SST_KILLCOUNT" or nil, m_EventDropIndex_1 = 12, m_EventDropProbability_1 = 3000 })
end

-- A run of two dungeons, three times a day; its kills count for an event.
begin(701, "WAY_HOME", "EC_CHALLENGE", nil, { m_CompleteType = "CLEAR" })
stage(13001, "WAY_HOME", {
    m_StageType = "ST_PHASE", m_StageSubType = "SST_KILLCOUNT", m_StageBattleStrID = "ZVM_PHASE_LONG_WAY_HOME",
    m_StageDesc = "SI_PHASE_LONG_WAY_HOME_DESC", needs = { "SURT_CLEAR_DUNGEON", 1105 }, first = item(QUARTZ, 100), medals = item(DINNER, 3),
    yields = item(ADVANCED_TRAINING, 2), m_StageReqItemID = ZERODUZE, m_StageReqItemCount = 30, m_EnterLimit = 3,
    m_RestoreLimit = 1, m_RestoreLimitReqItemID = QUARTZ, m_RestoreLimitReqItemCount = 30,
})

begin(702, "HOUSE_RULES", "EC_CHALLENGE", nil, { m_CompleteType = "CLEAR" })
for step, dungeon in ipairs { "BUDGET", "BOOTS", "FOUR" } do
    stage(13100 + step, "RULE_" .. dungeon, { needs = step == 1 and after(11310) or nil, energy = 30, m_bActiveBattleSkip = false,
        first = item(QUARTZ, 100), medals = item(SET_KIT, 2), yields = item(NIGHT_CORE, 3), m_EnterLimit = 2 })
end

-- Personal cases: an act for each person, which opens as that unit grows. Every stage is bought with information.
local GROWTH = { "SURT_UNIT_GET", "SURT_UNIT_LEVEL_20", "SURT_UNIT_LEVEL_50" }
begin(50, "CASES", "EC_VELTRANECASE")
for n, case in ipairs { { "MAREN", 1001, 3 }, { "ILSE", 1004, 3 }, { "TOBIN", 1003, 2 }, { "WREN", 1008, 2 }, { "SUNA", 1006, 2 }, { "LUCAN", 1013, 2 } } do
    local name, id, stages = table.unpack(case)
    if n > 1 then nextAct() end
    for step = 1, stages do
        stage(18000 + n * 10 + step, "CASE_" .. name .. "_" .. step,
            { needs = { GROWTH[step], id }, price = 20 * step, first = item(QUARTZ, 30 * step), m_bNoAutoRepeat = true })
    end
end

-- Sealed cases: one for each ending of the main story. Their screen shows the entry's count as the price.
begin(51, "SEALED", "EC_VELTRANECASE")
for n, case in ipairs { { "COMPANY", 11310 }, { "NOTEBOOK", 11408 }, { "ELECTION", 11508 } } do
    if n > 1 then nextAct() end
    for step = 1, 2 do
        stage(18500 + n * 10 + step, "SEALED_" .. case[1] .. "_" .. step, { needs = step == 1 and after(case[2]) or nil,
            price = 50 * n, m_StageReqItemCount = 50 * n, first = item(step == 1 and QUARTZ or SPECIAL_CONTRACT, step == 1 and 80 or 1),
            m_bNoAutoRepeat = true })
    end
end
