-- The items that the top bar shows for each kind of episode.
EPISODE_TAB = {
    { m_EPCategory = "EC_MAINSTREAM", m_ResourceTypeID = { 1, 2, 101 } },
    { m_EPCategory = "EC_DAILY", m_ResourceTypeID = { 15, 16, 17 } },
    { m_EPCategory = "EC_VELTRANECASE", m_ResourceTypeID = { 1, 3, 101 } },
    { m_EPCategory = "EC_SIDESTORY", m_ResourceTypeID = { 3, 2, 101 } },
    { m_EPCategory = "EC_FIELD", m_ResourceTypeID = { 1, 2, 101 } },
    { m_EPCategory = "EC_EVENT", m_ResourceTypeID = { 1, 2, 101 } },
    { m_EPCategory = "EC_SUPPLY", m_ResourceTypeID = { 1, 2, 101 } },
    { m_EPCategory = "EC_CHALLENGE", m_ResourceTypeID = { 1, 2, 101 } },
}
