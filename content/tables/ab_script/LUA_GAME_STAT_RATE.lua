-- How much stats count in battles that name such a set. Players' units live longer against each other.
m_GameStatRate = {
    { m_ID = 1, m_strID = "PVP", m_MainStatFactorRate = 1, m_SubStatRate = 1, m_EquipStatValueRate = 1,
        NST_HP = 1.5, NST_ATK = 1, NST_DEF = 1, NST_CRITICAL = 1, NST_HIT = 1, NST_EVADE = 1 },
    { m_ID = 2, m_strID = "PVP_FAIR", m_MainStatFactorRate = 0.5, m_SubStatRate = 0.5, m_EquipStatValueRate = 0.5,
        NST_HP = 1.5, NST_ATK = 1, NST_DEF = 1, NST_CRITICAL = 1, NST_HIT = 1, NST_EVADE = 1 },
}
