-- Shells from afar, but whoever comes too near meets the maul.
ZVMUnitTemplet = {
    m_TargetNearRange = 480,
    m_SpeedRun = 170,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_fRangeMin = 100 }, { m_StateName = "USN_ATTACK2", m_fRangeMax = 100 } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 120 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 170 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 2.6, 2.8 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_SHELL", m_fEventTime = 0.63, m_OffsetX = 80, m_OffsetY = 150 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SMASH", m_StateCoolTime = { 1.5, 1.7 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 150, m_AttackUnitCount = 2 },
        } },
        -- Dockyard Maul: everybody back behind the yellow line.
        { m_StateName = "USN_SKILL1", m_AnimName = "SMASH",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_CASS", m_fEventTime = 0.29 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "MAUL", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = -60, m_fRangeMax = 220, m_AttackUnitCount = 6 },
        } },
    },
}
