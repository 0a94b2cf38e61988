-- Buildings that find them.
local OBSERVATORY, DIVING_STATION = 21, 22

-- Who fights alone meets a hologram, which shows the face.
local function event(id, kind, stage, level, building, name, row)
    row = row or { Raid_Boss_ID = 1, WORLDMAP_EVENT_SD = "AB_UNIT_SD_" .. name }
    row.EVENT_ID, row.GROUP_ID, row.GROUP_NAME, row.WORLDMAP_EVENT_TYPE, row.WORLDMAP_EVENT_GRADE = id, 1, "NIGHT", kind, "WEG_NORMAL"
    row.EVENT_LEVEL, row.STAGE_ID, row.REQ_BUILDING_ID, row.REQ_BUILDING_LEVEL = level, stage, tostring(building), "1"
    -- A raid that a company has outgrown falls at the first try, so it turns up seldom.
    row.RATIO = level * level * level
    row.THUMBNAIL = "EVENT_" .. name
    return row
end

m_WorldmapEventGroup = {
    event(1, "WET_RAID", 8001, 16, OBSERVATORY, "NIGHT_CRANE"),
    event(2, "WET_DIVE", 101, 25, DIVING_STATION, "DIVE", { WORLDMAP_EVENT_SD = "AB_UNIT_SD_DROWNED_DIVER" }),
    event(3, "WET_RAID", 8002, 31, OBSERVATORY, "FIGUREHEAD"),
    event(4, "WET_RAID", 8003, 44, OBSERVATORY, "LAMP_WHALE"),
    event(5, "WET_RAID", 8004, 58, OBSERVATORY, "CHANDELIER"),
    event(6, "WET_RAID", 8005, 25, OBSERVATORY, "DROWNED_DIVER", { Raid_Boss_ID = 1, WORLDMAP_EVENT_SD = "INVEN_ICON_DROWNED_DIVER" }),
}
