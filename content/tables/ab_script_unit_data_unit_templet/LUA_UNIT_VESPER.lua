-- Delivers to one address at a time. Whoever she has marked takes more from everybody, and if the mark dies, she is ready again.
ZVMUnitTemplet = {
    m_TargetNearRange = 700,
    m_SeeRange = 800,
    m_SpeedRun = 210,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 800 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 800 } },
    m_listBuffUnitDieEvent = { { m_BuffStrID = "BUFF_MARKED", m_fSkillCoolTime = 1, m_fHyperSkillCoolTimeAdd = -8 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 210 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 1.9, 2.1 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SNIPE", m_fEventTime = 0.63, m_BoneName = "HAND_R", m_OffsetX = 60 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SNIPE", m_fEventTimeMin = 0.63, m_fEventTimeMax = 0.63, m_fRangeMin = 0, m_fRangeMax = 800 },
        } },
        -- Evening Post.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_VESPER", m_fEventTime = 0.66 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "EVENING_POST", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 850 },
        } },
        -- Final Edition: there will be no correction.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_VESPER", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_VESPER", m_fEventTime = 0.9 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "FINAL_EDITION", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = 0, m_fRangeMax = 850 },
        } },
    },
}
