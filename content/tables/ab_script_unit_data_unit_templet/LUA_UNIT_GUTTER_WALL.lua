-- A wall that walks. Half of what comes from the front does not get through: go around it, or over it.
ZVMUnitTemplet = {
    m_UnitSizeX = 130,
    m_UnitSizeY = 260,
    m_fGageOffsetY = 300,
    m_fShadowScaleX = 1.3,
    m_fShadowScaleY = 1.3,
    m_TargetNearRange = 60,
    m_SpeedRun = 140,
    m_fDamageBackFactor = 0.3,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ASTAND", m_listZVMEventDefence = { { m_fEventTimeMax = 99, m_bDefenceBack = false, m_fDamageReduceRate = 0.5 } } },
        { m_StateName = "USN_RUN", m_listZVMEventDefence = { { m_fEventTimeMax = 99, m_bDefenceBack = false, m_fDamageReduceRate = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 2.2, 2.5 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 140, m_AttackUnitCount = 3 },
        } },
    },
}
