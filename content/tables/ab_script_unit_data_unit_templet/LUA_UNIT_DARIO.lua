-- The doorman. With the Velvet Rope up, everybody near has to deal with him first.
ZVMUnitTemplet = {
    m_TargetNearRange = 90,
    m_SpeedRun = 210,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 350 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 210 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_listZVMEventAttack = {
            { m_DamageTempletName = "SHOT", m_bHitAir = false, m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = 0, m_fRangeMax = 160 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "THRUST", m_listZVMEventAttack = {
            { m_DamageTempletName = "SHOVE", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 160 },
        } },
        -- Velvet Rope.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_DARIO", m_fEventTime = 0.4 } },
            m_listZVMEventAgro = { { m_fEventTime = 0.5, m_fRange = 500, m_fDurationTime = 5 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.5, m_BuffStrID = "BUFF_BRACED" }, { m_fEventTime = 0.5, m_BuffStrID = "BUFF_UNMOVED", m_BuffStatLevelPerSkillLevel = 1 } } },
    },
}
