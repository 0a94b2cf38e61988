-- The calendars. Each has as many check-ins as its reward group has days.
local function calendar(idx, key, kind, days, period, icon, place)
    return { IDX = idx, m_TabID = idx, m_RewardGroup = idx, m_EventType = kind, m_MaxAttCount = days, m_DateStrID = period, m_OpenTag = "",
        m_TabNameMain = "SI_ATTENDANCE_" .. key .. "_NAME", m_TabNameSub = "SI_ATTENDANCE_" .. key .. "_DESC",
        m_TabBackgroundImage = "ab_ui_zvm_ui_cutscen_bg_" .. place:lower() .. "@AB_UI_ZVM_UI_CUTSCEN_BG_" .. place, m_TabIconName = "kit@ICON_" .. icon,
        m_PrefabName = "ATTENDANCE_" .. days, m_LimitDayCount = 2 * days, m_ReturnDayCount = 0 }
end

ATTENDANCE_TAB_TEMPLET = {
    calendar(1, "MONTH", "NORMAL", 28, "INTERVAL_THIS_MONTH", "CALENDAR", "NIGHT_STREET"),
    calendar(2, "WELCOME", "NEW", 7, "INTERVAL_PERMANENT", "GIFT", "OFFICE"),
    calendar(3, "RETURN", "RETURN", 7, "INTERVAL_PERMANENT", "HOME", "OLD_BRIDGE"),
}
