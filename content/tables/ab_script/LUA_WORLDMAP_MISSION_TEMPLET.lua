-- What a city has to offer: always one errand, one job of an afternoon and one that takes all night.
local ERRAND, JOB, EXPEDITION = 1, 2, 3
local WEIGHT = { S = 40, A = 60, B = 100, C = 100 }

m_WorldmapMissionTemplet = {}

-- A squad earns by the minute: 10 experience for everybody, and 1 for the city. Of credits, eternium and information give no more than
-- two: there is room for three rewards beside the extra one.
local function mission(id, pool, name, kind, rank, cityLevel, leaderLevel, minutes, pay, extra)
    table.insert(m_WorldmapMissionTemplet, {
        m_WorldmapMissionID = id, m_WorldmapMissionName = "SI_CITY_MISSION_" .. name, m_WorldmapMission_Type = "WMT_" .. kind,
        m_WorldMapMissionThumbnailFile = "CITY_MISSION_" .. name, m_bEnableMission = true,
        m_WorldmapMissionPoolID = pool, m_WorldmapMissionRatio = WEIGHT[rank], m_WorldMapMissionLevel = cityLevel,
        m_WorldMapMissionRank = "WMMR_" .. rank, m_ReqManagerLevel = leaderLevel, m_MissionTime = minutes,
        m_RewardCityEXP = minutes, m_RewardUnitEXP = 10 * minutes,
        m_RewardCredit = pay.credit or 0, m_RewardZeroduze = pay.eternium or 0, m_RewardInformation = pay.information or 0,
        -- Whoever is away for longer sees more.
        m_WorldmapEventRatio = 5 * pool * pool, m_WorldmapEventGroup = 1,
        m_CompleteReward_Type = extra[3] or "RT_MISC", m_CompleteReward_ID = extra[1], m_CompleteRewardQuantity = extra[2],
    })
end

local QUARTZ, INSTANT_CRAFT, TRAINING_DATA, ADVANCED_TRAINING_DATA, DIVE_COORDINATES = 101, 1012, 1018, 1019, 1041
local LAMP_GLASS, SIGNAL_WIRE, BRASS_GEAR, NIGHT_CORE, HULL_PLATE = 1061, 1062, 1063, 1064, 1071
-- Somebody left it on a tram.
local LEFT_BEHIND = 51102

mission(4, ERRAND, "LOST_PROPERTY", "OFFICE", "C", 1, 1, 10, { credit = 700 }, { LEFT_BEHIND, 1, "RT_EQUIP" })
mission(5, ERRAND, "ROOFTOPS", "EXPLORE", "C", 1, 1, 20, { credit = 1200, information = 10 }, { LAMP_GLASS, 2 })
mission(1, ERRAND, "LEDGERS", "OFFICE", "C", 1, 1, 30, { credit = 2000 }, { QUARTZ, 3 })
mission(6, ERRAND, "NIGHT_WATCH", "DEFENCE", "B", 2, 15, 45, { credit = 3000 }, { SIGNAL_WIRE, 3 })
mission(7, ERRAND, "QUARTZ", "MINING", "B", 2, 20, 60, { eternium = 30 }, { QUARTZ, 8 })

mission(8, JOB, "SWITCHBOARD", "OFFICE", "C", 1, 5, 90, { credit = 2500, information = 20 }, { INSTANT_CRAFT, 1 })
mission(2, JOB, "LAMPS", "EXPLORE", "B", 1, 10, 120, { credit = 3000, information = 40 }, { QUARTZ, 12 })
mission(9, JOB, "OLD_SHAFT", "MINING", "B", 1, 15, 180, { credit = 4000, eternium = 60 }, { BRASS_GEAR, 6 })
mission(10, JOB, "WAREHOUSE", "DEFENCE", "B", 2, 25, 150, { credit = 7000 }, { TRAINING_DATA, 4 })
mission(3, JOB, "CONVOY", "DEFENCE", "A", 3, 60, 240, { credit = 12000, information = 20 }, { QUARTZ, 24 })
mission(11, JOB, "WET_TRACKS", "EXPLORE", "A", 4, 45, 240, { credit = 5000, information = 90 }, { NIGHT_CORE, 1 })

mission(12, EXPEDITION, "STATEMENTS", "OFFICE", "C", 1, 5, 360, { credit = 8000, information = 60 }, { QUARTZ, 15 })
mission(13, EXPEDITION, "SALVAGE", "MINING", "B", 1, 10, 480, { credit = 9000, eternium = 100 }, { HULL_PLATE, 10 })
mission(14, EXPEDITION, "BRIDGE", "DEFENCE", "A", 4, 50, 480, { credit = 24000 }, { ADVANCED_TRAINING_DATA, 2 })
mission(15, EXPEDITION, "LAST_STATION", "EXPLORE", "S", 6, 60, 720, { credit = 18000, information = 240 }, { DIVE_COORDINATES, 1 })
mission(16, EXPEDITION, "WARM_VEIN", "MINING", "S", 7, 70, 720, { credit = 16000, eternium = 240 }, { QUARTZ, 60 })
