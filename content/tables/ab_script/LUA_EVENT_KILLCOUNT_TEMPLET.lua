-- A row for each step; the first row of an event also describes the event.
local function step(own, number, kills, item, count)
    return { m_EventID = 1, m_OpenTag = "KILL_COUNT_EVENT", m_TargetStage = { 13001, 17103 }, m_bIndividual = own, Step = number,
        m_KillCountStrID = own and "SI_KILL_COUNT_OWN_STEP" or "SI_KILL_COUNT_SHARED_STEP", m_KillCountValue = kills,
        m_KillCountRewardType = "RT_MISC", m_KillCountRewardID = item, m_KillCountRewardQuantity = count }
end

EVENT_KILLCOUNT_TEMPLET = {
    step(true, 1, 30, 1, 5000), step(true, 2, 100, 1018, 10), step(true, 3, 300, 101, 100),
    -- All players together take the month for these.
    step(false, 1, 1000, 2, 200), step(false, 2, 250000, 1018, 10), step(false, 3, 500000, 1001, 3),
    step(false, 4, 750000, 1, 50000), step(false, 5, 1000000, 101, 150),
}
