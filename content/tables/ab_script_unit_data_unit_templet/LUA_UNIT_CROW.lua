-- Above all blades. Bring somebody who looks up.
ZVMUnitTemplet = {
    m_UnitSizeX = 70,
    m_UnitSizeY = 90,
    m_fAirHigh = 260,
    m_fGageOffsetY = 170,
    m_TargetNearRange = 120,
    m_SpeedRun = 300,
    m_fDieCompleteTime = 1.2,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK3", m_StateCoolTime = { 1.3, 1.5 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CLAW", m_fEventTimeMin = 0.34, m_fEventTimeMax = 0.34, m_fRangeMin = 0, m_fRangeMax = 170 },
        } },
    },
}
