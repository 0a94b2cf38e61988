-- The jukebox. A piece is everybody's, or comes with a place for the home screen or with a stage.
BGM_INFO_TEMPLETE = {}

local function piece(id, name, asset, cover, row)
    row = row or { AndTrue = true }
    row.IDX, row.BgmID, row.BgmNameStringID, row.BgmAssetID, row.BgmVolume = id, name, "SI_BGM_" .. name, asset, 90
    row.BgmCoverIMGID = "ab_ui_zvm_ui_cutscen_bg_" .. cover:lower() .. "@AB_UI_ZVM_UI_CUTSCEN_BG_" .. cover
    table.insert(BGM_INFO_TEMPLETE, row)
end

local function withPlace(item) return { UnlockCond = "COLLECT_BACKGRUND", UnlockCondValue1 = { item } } end
local function withStage(stage) return { UnlockCond = "STAGE_CLEAR_TOTAL_CNT", UnlockCondValue1 = { stage } } end

piece(1, "NIGHT_SHIFT", "UI_LOBBY", "NIGHT_STREET")
piece(2, "OVERTIME", "OVERTIME", "OFFICE")
piece(3, "OLD_BRIDGE", "OLD_BRIDGE", "OLD_BRIDGE")
piece(4, "ON_CALL", "BATTLE_NORMAL_01", "NIGHT_STREET", withStage(11301))
piece(5, "THIRTEENTH_HOUR", "STORY_OMEN", "TOWN_HALL", withStage(11310))
piece(6, "HARBOUR_LIGHTS", "HARBOUR_LIGHTS", "HARBOUR", withPlace(9002))
piece(7, "PAPER_LANTERNS", "PAPER_LANTERNS", "NIGHT_MARKET", withPlace(9003))
piece(8, "ROOM_404", "ROOM_404", "HOTEL", withPlace(9004))
piece(9, "FIRST_TRAM", "FIRST_TRAM", "MORNING", withPlace(9005))
piece(10, "TEA_KITCHEN", "UI_OFFICE", "OFFICE")
piece(11, "LIGHTS_FROM_ABOVE", "UI_WORLDMAP", "NIGHT_STREET")
piece(12, "BELOW_THE_HARBOUR", "UI_DIVE", "DROWNED_LINE")
piece(13, "UNDERTOW", "UI_DIVE_DEEP", "WRECK_SANDS")
piece(14, "ROOFTOP_LEAGUE", "UI_PVP_02", "TOWN_HALL")
piece(15, "TWO_CORNERS", "BATTLE_ARENA_01", "DRY_DOCK")
piece(16, "LONG_TABLE", "UI_GUILD", "WALTZ_HALL")
piece(17, "NIGHT_FAIR", "UI_EVENT", "NIGHT_MARKET")
piece(18, "CHART_TABLE", "UI_WARFARE", "HARBOUR")
piece(19, "FASTER_THAN_THE_TRAM", "UI_SPORT_RACE", "NIGHT_STREET")
piece(20, "THIRTEENTH_BELL", "BATTLE_BOSS_01", "TOWN_HALL", withStage(11310))
piece(21, "LAMPS_GO_OUT", "STORY_MORNING", "MORNING", withStage(11310))
piece(22, "HIGH_WATER", "BATTLE_NORMAL_02", "HARBOUR", withStage(11301))
piece(23, "TRACKS_IN_THE_FOG", "UI_HUNT", "WRECK_SANDS")
