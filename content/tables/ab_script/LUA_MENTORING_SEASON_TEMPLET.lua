MENTORING_SEASON_TEMPLET = {
    { m_MentoringSeasonID = 1, m_MissionTabID = 40, m_MentoringAllClearMissionID = 40003, m_RewardGroupID = 1 },
}
