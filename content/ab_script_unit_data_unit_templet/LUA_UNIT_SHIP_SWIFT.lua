-- Light and quick: it shoots often, and its salvoes come down before anybody has looked up.
ZVMUnitTemplet = {
    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK2", m_StateCoolTime = { 1.7, 1.9 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "SHIP_GUN", m_fEventTimeMin = 0.16, m_fEventTimeMax = 0.16, m_fRangeMin = 0, m_fRangeMax = 520 },
        } },
        { m_StateName = "USN_SHIP_SKILL_1", m_listZVMEventDamageEffect = { { m_DEName = "DE_BOMBARDMENT", m_fEventTime = 0.4, m_bShipSkillPos = true } } },
        { m_StateName = "USN_SHIP_SKILL_2", m_listZVMEventBuff = { { m_fEventTime = 0.4, m_BuffStrID = "BUFF_TAILWIND", m_fRange = 9999, m_bMyTeam = true } } },
        { m_StateName = "USN_SHIP_SKILL_3", m_listZVMEventDamageEffect = { { m_DEName = "DE_DEMOLITION", m_fEventTime = 0.4, m_bShipSkillPos = true } } },
    },
}
