-- The tabs of the contract screen.
CONTRACT_CATEGORY = {
    { m_CategoryID = 1, IDX = 1, m_Name = "SI_CONTRACT_CATEGORY_UNITS", m_Type = "FollowTarget" },
    { m_CategoryID = 2, IDX = 2, m_Name = "SI_CONTRACT_CATEGORY_OPERATORS", m_Type = "Basic" },
    -- Offered by an event's own screen.
    { m_CategoryID = 3, IDX = 3, m_Name = "SI_CONTRACT_CATEGORY_UNITS", m_Type = "Hidden" },
}
