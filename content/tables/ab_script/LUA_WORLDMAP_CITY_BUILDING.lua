m_WorldmapCityBuildingTemplet = {}

local COMMAND = 1

-- Each level adds `step` to the stat and holds so many of the city's points. All but the command post need one of their own level, or another building.
local function building(id, name, stat, step, levels, points, more)
    local key = "SI_CITY_BUILDING_" .. name
    for level = 1, levels do
        table.insert(m_WorldmapCityBuildingTemplet, {
            ID = id, LEVEL = level, SORT_INDEX = id, NAME = key, DESCRIPTION = key .. "_DESC", INFORMATION = key .. "_INFO@@" .. step * level,
            ICON_PATH = "CITY_BUILDING_" .. name, CITY_STAT_TYPE = "CBS_" .. stat, CITY_STAT_VALUE = step * level,
            REQ_CITY_LEVEL = level, REQ_BUILDING_ID = id ~= COMMAND and (more and more.needs or COMMAND) or nil, REQ_BUILDING_LEVEL = level,
            NOT_BUILDING_TOGETHER = more and more.rival, DIVE_HIGHEST_CLEARED = more and more.dives and level > 1 and level - 1 or nil,
            COST_BUILDING_POINT = points, COST_CREDIT = 5000 * level, CLEAR_CREDIT = 1000 * level,
        })
    end
end

building(COMMAND, "COMMAND", "MISSION_SUCCSSES_RATE", 5, 5, 0)
building(2, "COUNTING_HOUSE", "MISSION_CREDIT_RATE", 15, 3, 1, { rival = 3 })
building(6, "POWER_HOUSE", "MISSION_ZERODUZE_RATE", 15, 3, 1)
building(7, "PRINT_WORKS", "MISSION_INFORMATION_RATE", 15, 3, 1)
building(8, "DRILL_HALL", "MISSION_UNIT_EXP_RATE", 20, 3, 1)
building(9, "TRAM_DEPOT", "MISSION_TIME_REDUCE_RATE", 10, 3, 2)

-- Coins are louder than rifts.
building(3, "LISTENING_POST", "DIVE_INFORMATION_REDUCE_RATE", 25, 2, 2, { rival = 2 })
building(4, "SHORE_BATTERY", "RAID_DEFENCE_LEVEL", 1, 4, 1)
building(5, "ARMOURY", "RAID_DEFENCE_COST_REDUCE_RATE", 10, 3, 1, { needs = 4 })

-- Without these two, nothing ever turns up beside the city: the game knows them by their numbers.
building(21, "OBSERVATORY", "RAID_SEARCH_RATE", 5, 3, 1)
building(22, "DIVING_STATION", "DIVE_SEARCH_RATE", 5, 3, 1, { dives = true })
