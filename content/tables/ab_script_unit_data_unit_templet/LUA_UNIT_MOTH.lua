-- Its dust hardly hurts, but under it no wound closes: first the moth, then the bandages.
ZVMUnitTemplet = {
    m_UnitSizeX = 90,
    m_UnitSizeY = 110,
    m_fAirHigh = 270,
    m_fGageOffsetY = 140,
    m_TargetNearRange = 240,
    m_SpeedRun = 210,
    m_fDieCompleteTime = 1.2,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK3", m_StateCoolTime = { 2.2, 2.5 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_DUST", m_fEventTime = 0.25, m_OffsetY = 40 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "DUST", m_fEventTimeMin = 0.34, m_fEventTimeMax = 0.34, m_fRangeMin = -120, m_fRangeMax = 320, m_AttackUnitCount = 5 },
        } },
    },
}
