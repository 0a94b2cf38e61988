m_DataVersion = { DataVersion = 1 }
