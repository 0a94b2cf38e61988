-- The news board. Its dates are read when the game starts.
local function entry(idx, key, kind, first, last, shortcut)
    return { Idx = idx, m_Order = idx, m_FliterType = kind, m_DateStart = first, m_DateEnd = last, m_bDateAlert = kind == "NEWS", m_TabImage = "",
        m_Title = "SI_NEWS_" .. key .. "_TITLE", m_Contents = "SI_NEWS_" .. key .. "_TEXT", m_ShortCutType = shortcut }
end

NEWS_TEMPLET = {
    entry(1, "WAY_HOME", "NEWS", Month(0), Month(1), "SHORTCUT_OPERATION"),
    entry(2, "WELCOME", "NOTICE", "2020-01-01 04:00:00", "2099-01-01 04:00:00", "SHORTCUT_GUIDE_MISSION"),
}
