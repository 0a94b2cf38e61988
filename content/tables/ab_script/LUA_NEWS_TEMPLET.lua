-- The news board. Its dates are read at the sign-in, so the next week's and month's news are there, too: one may play on into them.

-- What is put into the texts. Hour and weekday are told in the player's own time.
local values = { DAY = "@@SI_SYSTEM_DAY_END@@SI_SYSTEM_WEEK_END" }

local function entry(idx, key, kind, first, last, place, shortcut, target)
    local picture = "ab_ui_zvm_ui_cutscen_bg_" .. place:lower() .. "@AB_UI_ZVM_UI_CUTSCEN_BG_" .. place
    return { Idx = idx, m_Order = idx, m_FliterType = kind, m_DateStart = first, m_DateEnd = last, m_bDateAlert = kind == "NEWS",
        m_TabImage = picture, m_BannerImage = picture, m_ShortCut = target,
        m_Title = "SI_NEWS_" .. key .. "_TITLE", m_Contents = "SI_NEWS_" .. key .. "_TEXT" .. (values[key] or ""),
        m_ShortCutType = shortcut }
end

NEWS_TEMPLET = {
    entry(1, "WAY_HOME", "NEWS", Month(0), Month(1), "OLD_BRIDGE", "SHORTCUT_OPERATION", "EC_CHALLENGE"),
    entry(5, "WAY_HOME", "NEWS", Month(1), Month(2), "OLD_BRIDGE", "SHORTCUT_OPERATION", "EC_CHALLENGE"),
    entry(3, "HIRING", "NEWS", Week(0), Week(1), "NIGHT_MARKET", "SHORTCUT_UNIT_CONTRACT"),
    entry(6, "HIRING", "NEWS", Week(1), Week(2), "NIGHT_MARKET", "SHORTCUT_UNIT_CONTRACT"),
    entry(2, "WELCOME", "NOTICE", "2020-01-01 04:00:00", "2099-01-01 04:00:00", "OFFICE", "SHORTCUT_GUIDE_MISSION"),
    entry(4, "DAY", "NOTICE", "2020-01-01 04:00:00", "2099-01-01 04:00:00", "TOWN_HALL", "SHORTCUT_MISSION"),
}
