-- Three children who share a chimney. Their notes reach the roofs, and the third one is late and leaves soot.
ZVMUnitTemplet = {
    m_TargetNearRange = 350,
    m_SpeedRun = 200,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 420 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.05, 1.2 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_NOTE", m_fEventTime = 0.4, m_OffsetX = 60, m_OffsetY = 150 },
        } },
        -- In Three Parts.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_CINDERS", m_fEventTime = 0.5 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "FIRST_VOICE", m_fEventTimeMin = 0.7, m_fEventTimeMax = 0.7, m_fRangeMin = 0, m_fRangeMax = 480, m_AttackUnitCount = 3, m_AttackUnitCountOnly = true },
            { m_DamageTempletName = "FIRST_VOICE", m_fEventTimeMin = 0.88, m_fEventTimeMax = 0.88, m_fRangeMin = 0, m_fRangeMax = 480, m_AttackUnitCount = 3, m_AttackUnitCountOnly = true },
            { m_DamageTempletName = "THIRD_VOICE", m_fEventTimeMin = 1.15, m_fEventTimeMax = 1.15, m_fRangeMin = 0, m_fRangeMax = 480, m_AttackUnitCount = 3, m_AttackUnitCountOnly = true },
        } },
    },
}
