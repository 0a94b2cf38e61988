-- Experience from level 1 up to each level, for every unit that is not rearmed. A level takes a little more than the one
-- before. From 57 on, where the story ends, it takes three times as much: fighting old stages again carries nobody past its bosses.
m_UnitExpTable = {}

local total = 0
for level = 1, 110 do
    m_UnitExpTable[level] = { m_iLevel = level, m_iExpCumulated = total }
    total = total + (40 + 12 * level + 3 * level * level // 2) * (level >= 57 and 3 or 1)
end
