-- A cheap rifle for the last row. With soot in their eyes they hit little.
ZVMUnitTemplet = {
    m_TargetNearRange = 640,
    m_SeeRange = 720,
    m_SpeedRun = 230,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 700 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 230 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 2.0, 2.3 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SNIPE", m_fEventTime = 0.63, m_BoneName = "HAND_R", m_OffsetX = 60 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SNIPE", m_fEventTimeMin = 0.63, m_fEventTimeMax = 0.63, m_fRangeMin = 0, m_fRangeMax = 720 },
        } },
        -- Soot.
        { m_StateName = "USN_SKILL1", m_AnimName = "THROW",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_ODA", m_fEventTime = 0.15 } },
            m_listZVMEventDamageEffect = {
            { m_DEName = "DE_SOOT", m_fEventTime = 0.3, m_OffsetX = 40, m_OffsetY = 140 },
        } },
    },
}
