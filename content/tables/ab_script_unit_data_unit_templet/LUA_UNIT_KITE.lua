-- A drone on patrol, out of reach of blades. It flies the whole lane: with less it would turn back before the front.
ZVMUnitTemplet = {
    m_UnitSizeX = 80,
    m_UnitSizeY = 120,
    m_fAirHigh = 230,
    m_fGageOffsetY = 140,
    m_fPatrolRange = 2400,
    m_TargetNearRange = 260,
    m_SpeedRun = 230,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 300 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK", m_StateCoolTime = { 0.9, 1.0 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "SHOT", m_fEventTimeMin = 0.24, m_fEventTimeMax = 0.24, m_fRangeMin = 0, m_fRangeMax = 300 },
        } },
        -- Nosedive: for a moment within everybody's reach. It has to be up again as the movement ends.
        { m_StateName = "USN_SKILL1", m_bChangeIsAirUnit = true,
            m_listZVMEventSpeedY = { { m_fEventTimeMin = 0.95, m_fEventTimeMax = 0.95, m_SpeedY = 960 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_KITE", m_fEventTime = 0.36, m_bLandConnect = true } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "NOSEDIVE", m_fEventTimeMin = 0.64, m_fEventTimeMax = 0.64, m_fRangeMin = -80, m_fRangeMax = 330, m_AttackUnitCount = 4 },
        } },
    },
}
