m_WorldmapCityBuildingTemplet = {}

-- Each level adds `step` to the stat. All but the command post need one of their own level.
local function building(id, name, stat, step, levels, points, rival)
    local key = "SI_CITY_BUILDING_" .. name
    for level = 1, levels do
        table.insert(m_WorldmapCityBuildingTemplet, {
            ID = id, LEVEL = level, SORT_INDEX = id, NAME = key, DESCRIPTION = key .. "_DESC", INFORMATION = key .. "_INFO@@" .. step * level,
            CITY_STAT_TYPE = stat, CITY_STAT_VALUE = step * level, NOT_BUILDING_TOGETHER = rival,
            REQ_CITY_LEVEL = level, REQ_BUILDING_ID = id > 1 and 1 or nil, REQ_BUILDING_LEVEL = level,
            COST_BUILDING_POINT = points, COST_CREDIT = 5000 * level, CLEAR_CREDIT = 1000 * level,
        })
    end
end

building(1, "COMMAND", "CBS_MISSION_SUCCSSES_RATE", 5, 3, 0)
building(2, "COUNTING_HOUSE", "CBS_MISSION_CREDIT_RATE", 15, 3, 1, 3)
building(3, "LISTENING_POST", "CBS_DIVE_INFORMATION_REDUCE_RATE", 25, 2, 2, 2)
building(4, "WATCHTOWER", "CBS_RAID_DEFENCE_LEVEL", 1, 4, 1)
building(5, "ARMOURY", "CBS_RAID_DEFENCE_COST_REDUCE_RATE", 10, 3, 1)
