-- Heavy plates and one very large gun.
ZVMUnitTemplet = {
    m_UnitSizeX = 440,
    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_StateCoolTime = { 3.4, 3.8 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "SHIP_CANNON", m_fEventTimeMin = 0.24, m_fEventTimeMax = 0.24, m_fRangeMin = 0, m_fRangeMax = 560, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_SHIP_SKILL_1", m_listZVMEventDamageEffect = { { m_DEName = "DE_DEMOLITION", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        { m_StateName = "USN_SHIP_SKILL_2", m_listZVMEventBuff = { { m_fEventTime = 0.64, m_BuffStrID = "BUFF_BULKHEAD", m_fRange = 9999, m_bMyTeam = true } } },
        { m_StateName = "USN_SHIP_SKILL_3", m_listZVMEventDamageEffect = { { m_DEName = "DE_BOMBARDMENT", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
    },
}
