-- Comes in numbers, claws at what is next to it.
ZVMUnitTemplet = {
    m_TargetNearRange = 50,
    m_SpeedRun = 230,
    m_fDieCompleteTime = 1.2,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 230 / 240 },
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "CLAW", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 110 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_listZVMEventAttack = {
            { m_DamageTempletName = "CLAW", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 110 },
        } },
    },
}
