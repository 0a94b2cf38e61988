-- Room for units of a later release; the first file holds all units so far.
m_dicZVMUnitTempletBaseByStrID = {}
