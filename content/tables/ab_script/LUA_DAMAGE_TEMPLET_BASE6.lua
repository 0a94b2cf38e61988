-- Room for hits of a later release; the first file holds all so far.
m_dicDamageTempletStrID = {}
