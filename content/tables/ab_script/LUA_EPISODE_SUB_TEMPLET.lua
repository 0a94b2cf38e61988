-- How episodes are shown, in the order of their lists. Every episode has to have its row: without one it is not offered.
EPISODE_SUB_TEMPLET = {}

-- `place` is the picture behind its stages, in ab_ui_zvm_ui_operation_bg.
local function episode(id, name, place, row)
    row = row or {}
    row.m_EpisodeID, row.m_EpisodeStrID, row.m_SortIndex = id, "EP_" .. name, #EPISODE_SUB_TEMPLET + 1
    row.m_EpisodeDesc_1, row.m_BG_Image_BG = "SI_EPISODE_" .. name .. "_DESC", place
    table.insert(EPISODE_SUB_TEMPLET, row)
    return row
end

-- One that is played for what it yields, and says so.
local function errand(id, name, place, row)
    episode(id, name, place, row).m_EpisodeDesc_2 = "SI_EPISODE_" .. name .. "_YIELD"
end

local function supply(id, name, place)
    errand(id, name, place, { m_DefaultSubTabIcon = "EMBLEM_" .. name, m_SelectSubTabIcon = "EMBLEM_" .. name })
end

episode(2, "CITY", "STREET")
episode(3, "HARBOUR", "HARBOUR")
episode(4, "LONG_NIGHT", "ECLIPSE")

errand(101, "TRAINING", "STREET")
errand(103, "WATCH", "MARKET")
errand(102, "LOST", "HARBOUR")

supply(601, "GLASSWORKS", "WORKS")
supply(602, "BREAKERS", "HARBOUR")
supply(603, "ARCHIVE", "ROOFS")

episode(201, "HOTEL", "HOTEL")
episode(202, "ROOFS", "ROOFS")
episode(301, "ODD_JOBS", "WORKS")
episode(401, "FESTIVAL", "MARKET", { m_DateStrID = "INTERVAL_THIS_MONTH", m_ResourceTypeID = { 601, 2, 101 }, m_ShopShortcut = "TAB_EVENT",
    m_Button_Image = "MISSIONS", m_ButtonShortCutType = "SHORTCUT_MISSION", m_ButtonShortCutDesc = "SI_EPISODE_FESTIVAL_SHORTCUT" })

errand(701, "WAY_HOME", "STREET", { m_DateStrID = "INTERVAL_THIS_MONTH" })
errand(702, "HOUSE_RULES", "ECLIPSE")

episode(50, "CASES")
episode(51, "SEALED")
