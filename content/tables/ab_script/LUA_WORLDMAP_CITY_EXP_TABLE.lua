local LAST = 10

m_WorldmapCityExpTable = {}
local sum = 0
for level = 1, LAST do
    local exp = level < LAST and 100 * level or 0
    m_WorldmapCityExpTable[level] = { m_iLevel = level, m_iExpRequired = exp, m_iExpCumulated = sum, m_LevelUpReqCredit = 50 * exp }
    sum = sum + exp
end
