-- A rescue ship with a search light: it blinds who it shines on, and patches up the rest.
ZVMUnitTemplet = {
    m_dicZVMUnitState = {
        { m_StateName = "USN_SHIP_SKILL_1", m_listZVMEventDamageEffect = { { m_DEName = "DE_SEARCH_LIGHT", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        { m_StateName = "USN_SHIP_SKILL_2", m_listZVMEventDamageEffect = { { m_DEName = "DE_FIRST_AID", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        { m_StateName = "USN_SHIP_SKILL_3", m_listZVMEventDamageEffect = { { m_DEName = "DE_BOMBARDMENT", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
    },
}
