-- Each depth opens when the one above it has been cleared. Event dives are found by the cities of the world map.
local INFORMATION, QUARTZ = 3, 101

local function dive(id, depth, level, squads, columns, isEvent)
    local followsOne = depth > 1
    return {
        INDEX_ID = depth, STAGE_ID = id, STAGE_STR_ID = "DIVE_" .. id, EVENT_DIVE = isEvent or false,
        STAGE_NAME = isEvent and "SI_DIVE_NAME_EVENT" or "SI_DIVE_NAME@@" .. depth, STAGE_NAME_SUB = "SI_DIVE_NAME_SUB_" .. id,
        BACKGROUND_FILENAME = "", DIVE_STAGE_TYPE = depth % 3 == 0 and not isEvent and "NDST_HARD" or "NDST_NORMAL",
        STAGE_LEVEL = level, STAGE_LEVEL_SCALE = 0, SET_LEVEL_SCALE = 1, BIND_SET = 0,
        STAGE_UNLOCK_REQ_TYPE = followsOne and "SURT_DIVE_HISTORY_CLEARED" or "SURT_PLAYER_LEVEL", STAGE_UNLOCK_REQ_VALUE = followsOne and id - 1 or 1,
        STAGE_REQ_ITEM_ID = INFORMATION, STAGE_REQ_ITEM_COUNT = 10 * math.max(depth, 1),
        SQUAD_COUNT = squads, RANDOM_SET_COUNT = columns, SLOT_COUNT = 3, SLOT_EVENT_GROUP_ID = 1, BOSS_EVENT_GROUP_ID = 2,
        FIRSTREWARD_TYPE_1 = "RT_MISC", FIRSTREWARD_ID_1 = QUARTZ, FIRSTREWARD_QUANTITY_1 = 50,
    }
end

DIVE_TEMPLET = {
    dive(1, 1, 20, 1, 3),
    dive(2, 2, 28, 2, 4),
    dive(3, 3, 36, 2, 5),
    dive(101, 0, 25, 1, 2, true),
}
