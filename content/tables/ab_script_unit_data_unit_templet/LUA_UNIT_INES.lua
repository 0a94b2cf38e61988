-- Duty is paid by value: of every three bullets the last weighs more for whoever has cost the other side four or more.
ZVMUnitTemplet = {
    m_TargetNearRange = 420,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 450 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 450 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT_BURST", m_StateCoolTime = { 1.1, 1.25 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.16, m_fEventTimeMax = 0.16, m_fRangeMin = 0, m_fRangeMax = 470 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 470 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 470, m_TargetCostLess = 4 },
            { m_DamageTempletName = "DUTY", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 470, m_TargetCostOver = 3 },
        } },
        -- Inspection: barriers and borrowed strength stay with the office.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_INES", m_fEventTime = 0.56 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "INSPECTION", m_SoundName = "FX_SHOT", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 500, m_AttackUnitCount = 5 },
        } },
        -- Embargo: what they were waiting for arrives later.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_INES", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_INES", m_fEventTime = 1 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "EMBARGO", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -100, m_fRangeMax = 600, m_AttackUnitCount = 8 },
        } },
    },
}
