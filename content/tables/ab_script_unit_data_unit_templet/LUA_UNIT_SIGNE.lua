-- Her lamp burns everything in one line at once, and whoever has hidden is seen.
ZVMUnitTemplet = {
    m_TargetNearRange = 520,
    m_SpeedRun = 130,
    m_listFixedStatusEffect = { "NUSE_DETECTER" },
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 550 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 600 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 130 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.9, 2.1 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_LAMP", m_fEventTime = 0.38, m_BoneName = "HAND_R", m_OffsetX = 20 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "LIGHT", m_fEventTimeMin = 0.4, m_fEventTimeMax = 0.4, m_fRangeMin = 0, m_fRangeMax = 570, m_AttackUnitCount = 3 },
        } },
        -- Full Beam.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_SIGNE", m_fEventTime = 0.56 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "FULL_BEAM", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 650, m_AttackUnitCount = 4 },
        } },
        -- Lighthouse: once around.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_SIGNE", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_SIGNE", m_fEventTime = 0.9 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "LIGHTHOUSE", m_fEventTimeMin = 1.2, m_fEventTimeMax = 1.2, m_fRangeMin = 0, m_fRangeMax = 700, m_AttackUnitCount = 12 },
            { m_DamageTempletName = "LIGHTHOUSE", m_fEventTimeMin = 1.6, m_fEventTimeMax = 1.6, m_fRangeMin = -700, m_fRangeMax = 0, m_AttackUnitCount = 12 },
        } },
    },
}
