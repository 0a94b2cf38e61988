-- Looks up first. On the ground its needle is a nuisance; whatever flies is pinned like a butterfly.
ZVMUnitTemplet = {
    m_TargetNearRange = 680,
    m_SeeRange = 780,
    m_SpeedRun = 210,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 650 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 210 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 1.9, 2.1 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SNIPE", m_fEventTime = 0.63, m_BoneName = "HAND_R", m_OffsetX = 60 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "STITCH", m_fEventTimeMin = 0.63, m_fEventTimeMax = 0.63, m_fRangeMin = 0, m_fRangeMax = 780, m_bHitAir = false },
            { m_DamageTempletName = "PIN", m_fEventTimeMin = 0.63, m_fEventTimeMax = 0.63, m_fRangeMin = 0, m_fRangeMax = 780, m_bHitLand = false, m_bHitBossUnit = false },
        } },
        -- Running Stitch: four of them, sewn to the pavement.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NEEDLE", m_fEventTime = 0.5 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "RUNNING_STITCH", m_SoundName = "FX_SLASH", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 780, m_AttackUnitCount = 4 },
        } },
    },
}
