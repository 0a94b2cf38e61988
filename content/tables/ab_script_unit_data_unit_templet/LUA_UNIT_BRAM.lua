-- The cheapest wall there is. The more he is hit, the firmer he stands.
ZVMUnitTemplet = {
    m_TargetNearRange = 55,
    m_SpeedRun = 230,
    m_fDamageBackFactor = 0.6,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 120 } },
    m_listHitFeedBack = { { m_bStartAnyTime = true, m_HitCount = 6, m_BuffStrID = "BUFF_DUG_IN" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 230 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_listZVMEventAttack = {
            { m_DamageTempletName = "PUNCH", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 115 },
        } },
        -- Heavy Lifting: up with them.
        { m_StateName = "USN_SKILL1", m_AnimName = "SLASH_UP",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_BRAM", m_fEventTime = 0.18 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "MAUL", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 170, m_AttackUnitCount = 2 },
        } },
    },
}
