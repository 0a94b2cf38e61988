-- Levels of the company. The first battle brings the second level, level 27 takes 3,600.
local HIGHEST_LEVEL = 100

m_PlayerExpTable = {}

local total = 0
for level = 1, HIGHEST_LEVEL do
    local required = level < HIGHEST_LEVEL and (46 * level * level + 90 * level + 60) // 100 * 10 or 0
    m_PlayerExpTable[level] = {
        m_iLevel = level,
        m_lExpRequired = required,
        m_lExpCumulated = total,
        m_iCreditMaxSupply = 4800 + 240 * level,
        m_iZeroduzeMaxSupply = 48 + level // 2,
        m_Zeroduze_MaxCap_Level = 106 + 2 * level,
        m_Zeroduze_Reward_Level = 30 + level,
        m_RechargeZeroduze = 3,
        m_strLevelUpDesc = "SI_PLAYER_LEVEL_UP_DESC",
    }
    total = total + required
end
