-- The mission tabs that an event's page shows.
EVENT_MISSION_TEMPLET = {
    { m_EventID = 3, m_UseMissionTab = { 6 } },
    { m_EventID = 13, m_UseMissionTab = { 13 } },
}
