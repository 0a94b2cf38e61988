-- Dock worker with a rifle. His hook drags one enemy out of the crowd and into the fire of his friends.
ZVMUnitTemplet = {
    m_TargetNearRange = 380,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMin = 120, m_fRangeMax = 520 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT_BURST", m_StateCoolTime = { 1.3, 1.5 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.16, m_fEventTimeMax = 0.16, m_fRangeMin = 0, m_fRangeMax = 430 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 430 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 430 },
        } },
        -- Cargo Hook.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_TOBIN", m_fEventTime = 0.66 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "HOOK", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 560, m_bHitBossUnit = false },
        } },
    },
}
