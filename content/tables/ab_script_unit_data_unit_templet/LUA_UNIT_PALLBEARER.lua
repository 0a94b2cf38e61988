-- It has brought two others. When it falls they get up and go on by themselves.
ZVMUnitTemplet = {
    m_UnitSizeX = 130,
    m_UnitSizeY = 290,
    m_fGageOffsetY = 330,
    m_fShadowScaleX = 1.3,
    m_fShadowScaleY = 1.3,
    m_TargetNearRange = 70,
    m_SpeedRun = 130,
    m_fDamageBackFactor = 0.4,
    m_fDieCompleteTime = 2,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 130 / 300 },
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 2.3, 2.6 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 150, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_DIE",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } },
            m_listZVMEventRespawn = {
            { m_fEventTime = 0.5, m_UnitStrID = "ZVM_UNIT_HUSK", m_fOffsetX = -40, m_MaxCount = 1 },
            { m_fEventTime = 0.7, m_UnitStrID = "ZVM_UNIT_HUSK", m_fOffsetX = 40, m_MaxCount = 1 },
        } },
    },
}
