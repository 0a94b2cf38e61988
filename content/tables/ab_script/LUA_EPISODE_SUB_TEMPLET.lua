-- How episodes are shown. Every episode has to have its row: without one, later episodes are not linked either.
EPISODE_SUB_TEMPLET = {
    { m_EpisodeID = 1, m_EpisodeStrID = "EP_CITY", m_EpisodeDesc_1 = "SI_EPISODE_CITY_DESC", m_SortIndex = 1, m_ResourceTypeID = { 1, 2, 101 } },
    { m_EpisodeID = 101, m_EpisodeStrID = "EP_TRAINING", m_EpisodeDesc_1 = "SI_EPISODE_TRAINING_DESC", m_SortIndex = 2, m_ResourceTypeID = { 1, 2, 101 } },
}
