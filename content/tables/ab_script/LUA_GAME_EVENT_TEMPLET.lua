m_GameEventTable = {}
