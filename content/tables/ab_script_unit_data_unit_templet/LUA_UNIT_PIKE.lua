-- Cheap, quick, and a cut from his knife goes on bleeding. The crowbar opens what is armoured.
ZVMUnitTemplet = {
    m_TargetNearRange = 50,
    m_SpeedRun = 300,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 80 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 300 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_StateCoolTime = { 0.75, 0.85 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "STAB", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 110 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "BLEEDING_CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 110 },
        } },
        -- Crowbar.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_PIKE", m_fEventTime = 0.66 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "CROWBAR", m_bHitAir = false, m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 140 },
        } },
    },
}
