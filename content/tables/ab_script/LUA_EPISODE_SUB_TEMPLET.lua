-- How episodes are shown, in the order of their lists. Every episode has to have its row: without one it is not offered.
EPISODE_SUB_TEMPLET = {}

-- `cover` stands on its poster and beside its stages, before the still of `place`.
local function episode(id, name, cover, place, row)
    row = row or {}
    row.m_EpisodeID, row.m_EpisodeStrID, row.m_SortIndex = id, "EP_" .. name, #EPISODE_SUB_TEMPLET + 1
    row.m_EpisodeDesc_1, row.m_CoverIllust = "SI_EPISODE_" .. name .. "_DESC", "AB_UNIT_ILLUST_" .. cover
    row.m_BG_Image_BG = "AB_UI_ZVM_UI_CUTSCEN_BG_" .. place .. "@AB_UI_ZVM_UI_CUTSCEN_BG_" .. place
    table.insert(EPISODE_SUB_TEMPLET, row)
end

-- One that is played for what it yields, and says so.
local function errand(id, name, cover, place, icon, interval)
    episode(id, name, cover, place, { m_EpisodeDesc_2 = "SI_EPISODE_" .. name .. "_YIELD", m_DefaultSubTabIcon = "kit@" .. icon, m_DateStrID = interval })
end

episode(2, "CITY", "MAREN", "NIGHT_STREET")
episode(3, "HARBOUR", "INES", "HARBOUR")
episode(4, "LONG_NIGHT", "LUCAN_UNLIT", "TOWN_HALL")

errand(101, "TRAINING", "TOBIN", "NIGHT_STREET", "ICON_ATTACK")
errand(103, "WATCH", "DARIO", "NIGHT_MARKET", "ICON_DEFENCE")
errand(102, "LOST", "VESPER", "HARBOUR", "ICON_SEARCH")

errand(601, "GLASSWORKS", "ODA", "GLASSWORKS", "ICON_FORGE")
errand(602, "BREAKERS", "CASS", "WRECK_SANDS", "ICON_SHIP")
errand(603, "ARCHIVE", "OPR_SABLE", "ARCHIVE", "ICON_BOOK")

episode(201, "HOTEL", "MIRA", "HOTEL")
episode(202, "ROOFS", "YUL", "ROOFTOPS")
episode(301, "ODD_JOBS", "PIKE", "OLD_BRIDGE")
episode(401, "FESTIVAL", "WREN", "NIGHT_MARKET", {
    m_DateStrID = "INTERVAL_THIS_MONTH", m_Stage_Viewer_Prefab = "AB_STAGE_VIEWER_FESTIVAL", m_ResourceTypeID = { 601, 2, 101 },
    m_ShopShortcut = "TAB_EVENT", m_Button_Image = "kit@ICON_GIFT", m_ButtonShortCutType = "SHORTCUT_PT_EXCHANGE",
    m_ButtonShortCutDesc = "SI_EPISODE_FESTIVAL_SHORTCUT",
})

errand(701, "WAY_HOME", "NOOR", "OLD_BRIDGE", "ICON_MAP", "INTERVAL_THIS_MONTH")
errand(702, "HOUSE_RULES", "DIRECTOR", "OFFICE", "ICON_LIST")

episode(50, "CASES", "ILSE", "OFFICE")
episode(51, "SEALED", "INSPECTOR", "OFFICE")
