-- Buildings that find them.
local OBSERVATORY, DIVING_STATION = 21, 22

local function event(id, kind, stage, level, building, boss)
    return {
        EVENT_ID = id, GROUP_ID = 1, GROUP_NAME = "NIGHT", WORLDMAP_EVENT_TYPE = kind, WORLDMAP_EVENT_GRADE = "WEG_NORMAL",
        EVENT_LEVEL = level, STAGE_ID = stage, RATIO = 100, Raid_Boss_ID = boss, REQ_BUILDING_ID = tostring(building), REQ_BUILDING_LEVEL = "1",
    }
end

m_WorldmapEventGroup = {
    event(1, "WET_RAID", 8001, 16, OBSERVATORY, 1),
    event(2, "WET_DIVE", 101, 25, DIVING_STATION),
    event(3, "WET_RAID", 8002, 31, OBSERVATORY, 1),
    event(4, "WET_RAID", 8003, 44, OBSERVATORY, 1),
    event(5, "WET_RAID", 8004, 58, OBSERVATORY, 1),
    event(6, "WET_RAID", 8005, 25, OBSERVATORY, 1),
}
