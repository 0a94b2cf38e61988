local function mission(id, name, kind, rank, leaderLevel, minutes, credit, information)
    return {
        m_WorldmapMissionID = id, m_WorldmapMissionName = "SI_CITY_MISSION_" .. name, m_WorldmapMission_Type = kind, m_bEnableMission = true,
        m_WorldmapMissionPoolID = 1, m_WorldmapMissionRatio = 100, m_WorldMapMissionLevel = 1, m_WorldMapMissionRank = rank,
        m_ReqManagerLevel = leaderLevel, m_MissionTime = minutes,
        m_RewardCityEXP = minutes, m_RewardUnitEXP = 10 * minutes, m_RewardZeroduze = 0, m_RewardCredit = credit, m_RewardInformation = information,
        m_WorldmapEventRatio = 10, m_WorldmapEventGroup = 1,
        m_CompleteReward_Type = "RT_MISC", m_CompleteReward_ID = 101, m_CompleteRewardQuantity = minutes // 10,
    }
end

m_WorldmapMissionTemplet = {
    mission(1, "LEDGERS", "WMT_OFFICE", "WMMR_C", 1, 30, 2000, 0),
    mission(2, "LAMPS", "WMT_EXPLORE", "WMMR_B", 10, 120, 3000, 40),
    mission(3, "CONVOY", "WMT_DEFENCE", "WMMR_A", 30, 240, 12000, 20),
}
