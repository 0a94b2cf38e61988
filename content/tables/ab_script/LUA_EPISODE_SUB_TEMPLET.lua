-- How episodes are shown. Every episode has to have its row: without one it is not offered.
EPISODE_SUB_TEMPLET = {
    { m_EpisodeID = 2, m_EpisodeStrID = "EP_CITY", m_EpisodeDesc_1 = "SI_EPISODE_CITY_DESC", m_SortIndex = 1, m_ResourceTypeID = { 1, 2, 101 } },
    { m_EpisodeID = 101, m_EpisodeStrID = "EP_TRAINING", m_EpisodeDesc_1 = "SI_EPISODE_TRAINING_DESC", m_SortIndex = 2, m_ResourceTypeID = { 1, 2, 101 } },
    { m_EpisodeID = 701, m_EpisodeStrID = "EP_WAY_HOME", m_EpisodeDesc_1 = "SI_EPISODE_WAY_HOME_DESC", m_SortIndex = 3, m_DateStrID = "INTERVAL_THIS_MONTH" },
}
