-- What each limit break needs and how far it lets a unit grow. From the fourth on they are transcendence.
m_LimitBreakInfo = {}

local CAPS = { 70, 80, 90, 100, 102, 104, 106, 108, 110 }

for rank = 0, 8 do
    m_LimitBreakInfo[rank + 1] = {
        m_iLBRank = rank,
        m_iRequiredLevel = rank == 0 and 1 or CAPS[rank],
        m_iMaxLevel = CAPS[rank + 1],
        m_iUnitRequirement = rank == 0 and 0 or 1,
        m_bTranscendence = rank > 3,
    }
end
