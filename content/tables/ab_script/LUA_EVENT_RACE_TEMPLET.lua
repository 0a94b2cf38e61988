local CREDIT, QUARTZ, FESTIVAL_TOKEN = 1, 101, 601

EVENT_RACE_TEMPLET = {
    {
        m_EventID = 13, m_EventRaceID = "ROOFTOP_RUN", m_RaceTryItemID = FESTIVAL_TOKEN, m_RaceTryItemValue = 10, m_RaceMissionID = { 13001, 13002, 13003 },
        m_TameAUnitImageType = "UNIT", m_TeamAUnit = 1006, m_TeamABubbleHappy = "BUBBLE_SUNA_HAPPY", m_TeamABubbleSad = "BUBBLE_SUNA_SAD",
        m_TameBUnitImageType = "UNIT", m_TeamBUnit = 1008, m_TeamBBubbleHappy = "BUBBLE_WREN_HAPPY", m_TeamBBubbleSad = "BUBBLE_WREN_SAD",
        m_RaceWinTeamScore = 3, m_RaceWinRewardItemType = "RT_MISC", m_RaceWinRewardItemID = CREDIT, m_RaceWinRewardItemValue = 5000,
        m_RaceLoseTeamScore = 1, m_RaceLoseRewardItemType = "RT_MISC", m_RaceLoseRewardItemID = CREDIT, m_RaceLoseRewardItemValue = 2000,
        m_TeamWinRewardItemType = "RT_MISC", m_TeamWinRewardItemID = QUARTZ, m_TeamWinRewardItemValue = 60,
        m_TeamLoseRewardItemType = "RT_MISC", m_TeamLoseRewardItemID = QUARTZ, m_TeamLoseRewardItemValue = 30,
        m_TeamWinMailTitle = "SI_EVENT_ROOFTOP_RUN_TITLE", m_TeamWinMailDesc = "SI_EVENT_ROOFTOP_RUN_WON",
        m_TeamLoseMailTitle = "SI_EVENT_ROOFTOP_RUN_TITLE", m_TeamLoseMailDesc = "SI_EVENT_ROOFTOP_RUN_LOST",
    },
}
