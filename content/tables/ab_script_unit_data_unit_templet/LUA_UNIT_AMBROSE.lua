-- Sends bees. His smoke makes people drowsy; the bees are used to it.
ZVMUnitTemplet = {
    m_TargetNearRange = 390,
    m_SpeedRun = 200,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 380 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.1, 1.25 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_BEES", m_fEventTime = 0.4, m_OffsetX = 70, m_OffsetY = 130 },
        } },
        -- Smoke Break: first the smoke, then the bees.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_AMBROSE", m_fEventTime = 0.5 } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "DROWSY", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 420, m_AttackUnitCount = 3 },
            },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_SWARM", m_fEventTime = 1.3, m_bTargetPos = true } } },
    },
}
