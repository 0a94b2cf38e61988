-- It fights with fog: who stands in it is slow, and who comes out of it had been written off.
ZVMUnitTemplet = {
    m_dicZVMUnitState = {
        { m_StateName = "USN_SHIP_SKILL_1", m_listZVMEventDamageEffect = { { m_DEName = "DE_FOG", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        { m_StateName = "USN_SHIP_SKILL_2", m_listZVMEventBuff = { { m_fEventTime = 0.64, m_BuffStrID = "BUFF_DUCKED", m_BuffTimeLevel = 4, m_fRange = 9999, m_bMyTeam = true } } },
        { m_StateName = "USN_SHIP_SKILL_3", m_listZVMEventDamageEffect = { { m_DEName = "DE_SEARCH_LIGHT", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
    },
}
