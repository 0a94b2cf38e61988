-- The mission tabs that an event's page shows.
EVENT_MISSION_TEMPLET = {
    { m_EventID = 3, m_UseMissionTab = { 6 } },
    { m_EventID = 12, m_UseMissionTab = { 9994, 9995 } },
    { m_EventID = 13, m_UseMissionTab = { 13 } },
    { m_EventID = 14, m_UseMissionTab = { 14 }, m_SpecialMissionTab = 15, m_ShortCutShopTabID = "TAB_EVENT" },
    { m_EventID = 16, m_UseMissionTab = { 16 }, m_ShortCutShopTabID = "TAB_EVENT" },
    { m_EventID = 21, m_UseMissionTab = { 21 } }, { m_EventID = 22, m_UseMissionTab = { 22 } }, { m_EventID = 23, m_UseMissionTab = { 23 } },
    { m_EventID = 32, m_UseMissionTab = { 32 } },
}
