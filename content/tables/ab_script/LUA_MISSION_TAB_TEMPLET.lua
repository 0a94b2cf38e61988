-- The lists of missions. Those of the guide are worked through in the order of their ids.
local function still(place) return "ab_ui_zvm_ui_cutscen_bg_" .. place:lower() .. "@AB_UI_ZVM_UI_CUTSCEN_BG_" .. place end

-- It opens with the end of an earlier one, or with a level of the company.
local function chapter(number, place, steps, after, level)
    local id = 100 + number
    return { m_TabID = id, m_MissionTab = "COMBINE_GUIDE_MISSION", m_MissionTabDesc = "SI_MISSION_TAB_GUIDE_" .. number, m_MissionTabIconName = "kit@ICON_BOOK",
        m_firstMissionID = 100 * id + 1, m_completeMissionID = 100 * id + steps, m_MissionBannerImage = still(place), m_SlotBannerName = still(place),
        m_VisibleWhenLocked = (after or level) ~= nil,
        m_UnlockReqType1 = after and "SURT_MISSION_CLEAR" or level and "SURT_PLAYER_LEVEL", m_UnlockReqValue1 = after or level }
end

MissionTabTemplet = {
    { m_TabID = 1, m_MissionTab = "TUTORIAL", m_Visible = false },
    { m_TabID = 2, m_MissionTab = "REPEAT_DAILY", m_MissionTabDesc = "SI_MISSION_TAB_DAILY", m_MissionTabIconName = "kit@ICON_CLOCK" },
    { m_TabID = 3, m_MissionTab = "REPEAT_WEEKLY", m_MissionTabDesc = "SI_MISSION_TAB_WEEKLY", m_MissionTabIconName = "kit@ICON_CALENDAR" },
    { m_TabID = 4, m_MissionTab = "ACHIEVE", m_MissionTabDesc = "SI_MISSION_TAB_ACHIEVE", m_MissionTabIconName = "kit@ICON_TROPHY" },
    { m_TabID = 5, m_MissionTab = "GUILD", m_MissionTabDesc = "SI_MISSION_TAB_GUILD", m_Visible = false,
        m_MissionPoolID = 1, m_MissionDisplayCount = 5, m_MissionRefreshFreeCount = 3, m_MissionRefreshReqItemID = 101, m_MissionRefreshReqItemValue = 10,
        m_UnlockReqType1 = "SURT_GUILD_LEVEL", m_UnlockReqValue1 = 1 },
    { m_TabID = 6, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_MISSION_TAB_FIRST_WEEK", m_MissionTabIconName = "kit@ICON_GIFT", m_NewbieDate = 7, m_DateStrID = "INTERVAL_PERMANENT" },
    { m_TabID = 7, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_MISSION_TAB_OVERTIME", m_MissionTabIconName = "kit@ICON_FLAME", m_DateStrID = "INTERVAL_PERMANENT",
        m_UnlockReqType1 = "SURT_PLAYER_LEVEL", m_UnlockReqValue1 = 15 },
    { m_TabID = 8, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_MISSION_TAB_RETURN", m_MissionTabIconName = "kit@ICON_HOME", m_ReturningUserType = "Return15",
        m_DateStrID = "INTERVAL_PERMANENT" },
    { m_TabID = 11, m_MissionTab = "BINGO", m_MissionTabDesc = "SI_EVENT_WINDOW_BINGO_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 13, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_ROOFTOP_RUN_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_WEEK" },
    { m_TabID = 14, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_NIGHT_SHIFT_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 15, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_NIGHT_SHIFT_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 16, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_LANTERN_WALK_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 17, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_LOOSE_PAPER_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 18, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_LOOSE_PAPER_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 20, m_MissionTab = "POINT_EXCHANGE", m_MissionTabDesc = "SI_SHOP_TAB_FESTIVAL", m_Visible = false },
    { m_TabID = 21, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_EVENING_EDITION_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_PASS_1" },
    { m_TabID = 22, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_HIGH_WATER_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_PASS_2" },
    { m_TabID = 23, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_HOUSE_CALLS_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_PASS_3" },
    { m_TabID = 30, m_MissionTab = "EVENT_PASS", m_MissionTabDesc = "SI_LOBBY_SUB_BTNS_EVENT_PASS", m_Visible = false },
    { m_TabID = 31, m_MissionTab = "EVENT_PASS", m_MissionTabDesc = "SI_LOBBY_SUB_BTNS_EVENT_PASS", m_Visible = false },
    { m_TabID = 32, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_STICKER_SHEET_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 40, m_MissionTab = "MENTORING", m_Visible = false, m_DateStrID = "INTERVAL_PERMANENT" },
    { m_TabID = 51, m_MissionTab = "GROWTH_UNIT", m_MissionTabDesc = "SI_MISSION_TAB_MAREN", m_MissionTabIconName = "kit@ICON_USER", m_MainUnitStrID = "ZVM_UNIT_MAREN",
        m_firstMissionID = 5101, m_completeMissionID = 5901, m_SlotBannerName = still "OFFICE" },
    { m_TabID = 59, m_MissionTab = "GROWTH_COMPLETE" },
    -- The bar's errands, and what the drinks served there bring.
    { m_TabID = 9994, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_BAR_ERRANDS", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    { m_TabID = 9995, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_LAST_ORDERS_TITLE", m_Visible = false, m_DateStrID = "INTERVAL_THIS_MONTH" },
    chapter(1, "NIGHT_STREET", 4),
    chapter(2, "TOWN_HALL", 3, 10104),
    chapter(3, "HARBOUR", 4, 10203),
    chapter(4, "OLD_BRIDGE", 4, 10304),
    chapter(5, "DRY_DOCK", 5, nil, 10),
    chapter(6, "WALTZ_HALL", 3, nil, 20),
    chapter(7, "MORNING", 6, 10404),
}
