-- The stages. Each row also carries the columns of its episode and act.

local ZERODUZE, QUARTZ = 2, 101

-- Players see the number of a main episode as its id less one.
local EPISODES = {
    CITY = { m_EpisodeID = 2, m_EpisodeStrID = "EP_CITY", m_EPCategory = "EC_MAINSTREAM", m_EpisodeTitle = "SI_EPISODE_CITY_TITLE",
        m_EpisodeName = "SI_EPISODE_CITY_NAME", m_EPThumbnail = "EP_THUMBNAIL_CITY", m_CompleteType = "MEDAL",
        m_CompleteRate_1 = 30, m_RewardType_1 = "RT_MISC", m_RewardID_1 = QUARTZ, m_RewardValue_1 = 100,
        m_CompleteRate_2 = 60, m_RewardType_2 = "RT_MISC", m_RewardID_2 = QUARTZ, m_RewardValue_2 = 150,
        m_CompleteRate_3 = 100, m_RewardType_3 = "RT_MISC", m_RewardID_3 = QUARTZ, m_RewardValue_3 = 250 },
    TRAINING = { m_EpisodeID = 101, m_EpisodeStrID = "EP_TRAINING", m_EPCategory = "EC_DAILY", m_EpisodeTitle = "SI_EPISODE_TRAINING_TITLE",
        m_EpisodeName = "SI_EPISODE_TRAINING_NAME", m_EPThumbnail = "EP_THUMBNAIL_TRAINING" },
    WAY_HOME = { m_EpisodeID = 701, m_EpisodeStrID = "EP_WAY_HOME", m_EPCategory = "EC_CHALLENGE", m_EpisodeTitle = "SI_EPISODE_WAY_HOME_TITLE",
        m_EpisodeName = "SI_EPISODE_WAY_HOME_NAME", m_EPThumbnail = "EP_THUMBNAIL_CITY", m_CompleteType = "CLEAR" },
}

local function stage(episode, act, index, id, dungeon, row)
    for key, value in pairs(EPISODES[episode]) do row[key] = value end
    row.m_ActID = act
    row.m_ActName = "SI_ACT_" .. episode .. "_" .. act .. "_NAME"
    row.m_StageID = id
    row.m_StageStrID = "STAGE_" .. dungeon
    row.m_StageType = row.m_StageType or "ST_DUNGEON"
    row.m_StageIndex = index
    row.m_StageUINum = row.m_StageUINum or index
    row.m_StageBattleStrID = row.m_StageBattleStrID or "ZVM_DUNGEON_" .. dungeon
    row.m_StageDesc = row.m_StageDesc or "SI_DUNGEON_" .. dungeon .. "_DESC"
    row.m_StageBasicUnlockType = row.m_StageBasicUnlockType or "SBUT_OPEN"
    row.m_UnlockReqType = row.m_UnlockReqType or "SURT_ALWAYS_UNLOCKED"
    row.m_Difficulty = "NORMAL"
    return row
end

m_dicZVCEpisodeTempletByID = {
    -- Whoever is new begins here, with a squad that is lent.
    stage("CITY", 1, 1, 11211, "PROLOGUE", { m_StageUINum = 0, m_StageSubType = "SST_TUTORIAL", m_bNoAutoRepeat = true,
        m_StageReqItemID = ZERODUZE, m_StageReqItemCount = 1 }),
}

-- The night in ten stages; each opens the next.
local NIGHT = { "LAST_TRAM", "WET_STREETS", "ROOF_BIRDS", "FISH_MARKET", "TOLL_BRIDGE", "NIGHT_SHIFT", "CHOIR_PRACTICE", "STOLEN_SHIP", "CURFEW", "TOWN_HALL" }
local FIRST_STAGE = 11300

for i, dungeon in ipairs(NIGHT) do
    local act = i <= 5 and 1 or 2
    local row = {
        m_FirstReward_Type = "RT_MISC", m_FirstReward_ID = QUARTZ, m_FirstRewardQuantity = 30 + i * 5,
        m_allStarRewardType = "RT_MISC", m_allStarRewardID = QUARTZ, m_allStarRewardValue = 20,
        m_bActiveBattleSkip = true, m_StageReqItemID = ZERODUZE, m_StageReqItemCount = 8 + 2 * i,
        m_StageUINum = act == 1 and i or i - 5, m_EventDropIndex_1 = act == 2 and 11 or nil, m_EventDropProbability_1 = 1500,
    }
    if i > 1 then
        row.m_StageBasicUnlockType = "SBUT_LOCK"
        row.m_UnlockReqType = "SURT_CLEAR_STAGE"
        row.m_UnlockReqValue = FIRST_STAGE + i - 1
    end
    table.insert(m_dicZVCEpisodeTempletByID, stage("CITY", act, act == 1 and i + 1 or i - 5, FIRST_STAGE + i, dungeon, row))
end

-- A dungeon that is open every day, whatever has been cleared.
table.insert(m_dicZVCEpisodeTempletByID, stage("TRAINING", 1, 1, 12001, "TEST", { m_StageSubType = "SST_PRACTICE" }))

-- A run of two dungeons, three times a day; its kills count for an event.
table.insert(m_dicZVCEpisodeTempletByID, stage("WAY_HOME", 1, 1, 13001, "WAY_HOME", {
    m_StageType = "ST_PHASE", m_StageSubType = "SST_KILLCOUNT", m_StageBattleStrID = "ZVM_PHASE_LONG_WAY_HOME",
    m_StageDesc = "SI_PHASE_LONG_WAY_HOME_DESC", m_StageBasicUnlockType = "SBUT_LOCK", m_UnlockReqType = "SURT_CLEAR_DUNGEON", m_UnlockReqValue = 1105,
    m_StageReqItemID = ZERODUZE, m_StageReqItemCount = 30, m_EnterLimit = 3,
    m_RestoreLimit = 1, m_RestoreLimitReqItemID = QUARTZ, m_RestoreLimitReqItemCount = 30,
    m_MainRewardType = "RT_MISC", m_MainRewardID = 1019, m_MainRewardMin = 1, m_MainRewardMax = 3, m_MainRewardProbability = 10000,
}))
