-- Shoots from the rooftops at whoever hides in the last row. Each critical hit steadies her: three make her fast.
ZVMUnitTemplet = {
    m_TargetNearRange = 780,
    m_SeeRange = 850,
    m_SpeedRun = 200,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 850 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 850 } },
    m_listHitCriticalFeedBack = { { m_bStartAnyTime = true, m_Count = 3, m_BuffStrID = "BUFF_STEADY" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 200 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 2.0, 2.2 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SNIPE", m_fEventTime = 0.63, m_BoneName = "HAND_R", m_OffsetX = 60 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SNIPE", m_fEventTimeMin = 0.63, m_fEventTimeMax = 0.63, m_fRangeMin = 0, m_fRangeMax = 850 },
        } },
        -- Skyline: through all who stand in one line.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_SUNA", m_fEventTime = 0.76 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "PIERCE", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 950, m_AttackUnitCount = 5 },
        } },
        -- One Clear Night.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_SUNA", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_SUNA", m_fEventTime = 0.9 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "CLEAR_NIGHT", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = 0, m_fRangeMax = 950, m_bForceCritical = true },
        } },
    },
}
