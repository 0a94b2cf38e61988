-- Keeps everybody an oar's length away, and takes them across when it is time.
ZVMUnitTemplet = {
    m_TargetNearRange = 90,
    m_SpeedRun = 240,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 180 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 350 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 1.15, 1.3 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "OAR", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 190, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH", m_StateCoolTime = { 1.0, 1.15 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "OAR", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 190, m_AttackUnitCount = 2 },
        } },
        -- Push Off: a boat's length.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NELL", m_fEventTime = 0.66 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "PUSH_OFF", m_bHitAir = false, m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -60, m_fRangeMax = 320, m_AttackUnitCount = 8 },
        } },
        -- Far Bank: the river comes over the lane. The weakest stay on the other side.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_NELL", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_NELL", m_fEventTime = 0.8 } },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_FLOOD", m_fEventTime = 1.35, m_OffsetX = -120 } } },
    },
}
