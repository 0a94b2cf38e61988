-- Delivers from stilts: over the heads of the first row. The registered parcel goes through any barrier.
ZVMUnitTemplet = {
    m_UnitSizeY = 250,
    m_fGageOffsetY = 290,
    m_TargetNearRange = 400,
    m_SpeedRun = 260,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_fRangeMin = 90 }, { m_StateName = "USN_ATTACK2", m_fRangeMax = 90 } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 450 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "THROW", m_StateCoolTime = { 2.0, 2.2 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_PACKET", m_fEventTime = 0.3, m_OffsetX = 60, m_OffsetY = 165 },
        } },
        -- Whoever stands too near gets the stilt.
        { m_StateName = "USN_ATTACK2", m_AnimName = "KICK", m_StateCoolTime = { 1.3, 1.5 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "SHOVE", m_bHitAir = false, m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 130 },
        } },
        -- Signed For.
        { m_StateName = "USN_SKILL1", m_AnimName = "THROW",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_JEM", m_fEventTime = 0.1 } },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_PARCEL", m_fEventTime = 0.3, m_OffsetX = 60, m_OffsetY = 165 } } },
    },
}
