-- Each depth opens when the one above it has been cleared since the last reset. Event dives are found by the cities of the world map.
-- What lies in the sectors, the server knows: groups 1 and 2 (the harder one), bosses 11 to 15.
local INFORMATION, QUARTZ, CREDIT, DIVE_CORE = 3, 101, 1, 11

local DROWNED_LINE = "ab_ui_zvm_ui_cutscen_bg_drowned_line@AB_UI_ZVM_UI_CUTSCEN_BG_DROWNED_LINE"

local function dive(id, depth, level, place, row)
    row.INDEX_ID, row.STAGE_ID, row.STAGE_STR_ID, row.STAGE_LEVEL = depth, id, "DIVE_" .. id, level
    row.EVENT_DIVE = row.EVENT_DIVE or false
    row.STAGE_NAME = row.EVENT_DIVE and "SI_DIVE_NAME_EVENT" or "SI_DIVE_NAME@@" .. depth
    row.STAGE_NAME_SUB = "SI_DIVE_NAME_SUB_" .. id
    row.BACKGROUND_FILENAME = place
    row.STAGE_MUSIC_NAME = depth > 3 and "UI_DIVE_DEEP" or nil
    row.DIVE_STAGE_TYPE = row.hard and "NDST_HARD" or "NDST_NORMAL"
    row.SLOT_EVENT_GROUP_ID = row.hard and 2 or 1
    row.STAGE_LEVEL_SCALE, row.SET_LEVEL_SCALE, row.BIND_SET = 0, row.SET_LEVEL_SCALE or 1, 0
    row.STAGE_UNLOCK_REQ_TYPE = depth > 1 and "SURT_CLEAR_DIVE" or "SURT_PLAYER_LEVEL"
    row.STAGE_UNLOCK_REQ_VALUE = depth > 1 and id - 1 or 1
    row.STAGE_REQ_ITEM_ID, row.STAGE_REQ_ITEM_COUNT = INFORMATION, 10 * math.max(depth, 1)
    for n, reward in ipairs(row.rewards) do
        row["FIRSTREWARD_TYPE_" .. n], row["FIRSTREWARD_ID_" .. n], row["FIRSTREWARD_QUANTITY_" .. n] = "RT_MISC", reward[1], reward[2]
    end
    row.hard, row.rewards = nil, nil
    return row
end

DIVE_TEMPLET = {
    dive(1, 1, 28, "CELLARS", { SET_LEVEL_SCALE = 4, DIVE_ENTER_CUTSCENE = "CUTSCENE_DIVE_ENTER", DIVE_START_CUTSCENE = "CUTSCENE_DIVE_START", DIVE_BOSS_BEFORE_CUTSCENE = "CUTSCENE_DIVE_BOSS", DIVE_BOSS_AFTER_CUTSCENE = "CUTSCENE_DIVE_END",
        SQUAD_COUNT = 1, RANDOM_SET_COUNT = 3, SLOT_COUNT = 3, BOSS_EVENT_GROUP_ID = 11, rewards = { { QUARTZ, 50 }, { CREDIT, 20000 } } }),
    dive(2, 2, 28, DROWNED_LINE, { SQUAD_COUNT = 2, RANDOM_SET_COUNT = 4, SLOT_COUNT = 3, BOSS_EVENT_GROUP_ID = 12, rewards = { { QUARTZ, 60 }, { CREDIT, 30000 } } }),
    dive(3, 3, 36, "NO_LAMP", { hard = true, SQUAD_COUNT = 2, RANDOM_SET_COUNT = 5, SLOT_COUNT = 4, BOSS_EVENT_GROUP_ID = 13, rewards = { { QUARTZ, 100 }, { DIVE_CORE, 40 }, { 1019, 2 } } }),
    dive(4, 4, 44, "MARKET", { SQUAD_COUNT = 3, RANDOM_SET_COUNT = 6, SLOT_COUNT = 4, BOSS_EVENT_GROUP_ID = 14, rewards = { { QUARTZ, 80 }, { CREDIT, 60000 } } }),
    dive(5, 5, 52, "ANCHORS", { SQUAD_COUNT = 3, RANDOM_SET_COUNT = 8, SLOT_COUNT = 5, BOSS_EVENT_GROUP_ID = 15, rewards = { { QUARTZ, 90 }, { CREDIT, 80000 } } }),
    dive(6, 6, 60, "FIRST_TRAM", { hard = true, SQUAD_COUNT = 4, RANDOM_SET_COUNT = 10, SLOT_COUNT = 5, BOSS_EVENT_GROUP_ID = 11, rewards = { { QUARTZ, 200 }, { DIVE_CORE, 100 }, { 1072, 5 } } }),
    dive(101, 0, 25, "RIFT", { EVENT_DIVE = true, SQUAD_COUNT = 1, RANDOM_SET_COUNT = 3, SLOT_COUNT = 3, BOSS_EVENT_GROUP_ID = 12, rewards = { { QUARTZ, 20 }, { DIVE_CORE, 20 } } }),
}
