-- Stands like a mooring post. Whoever hides in the last row is hauled to her feet.
ZVMUnitTemplet = {
    m_UnitSizeX = 110,
    m_TargetNearRange = 65,
    m_SpeedRun = 170,
    m_fDamageBackFactor = 0.4,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 900 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 450 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 1.4, 1.6 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 150, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_StateCoolTime = { 1.2, 1.4 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "PUNCH", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 150 },
        } },
        -- By the Mark: the lead looks far away first. As soon as it has somebody, she hauls.
        { m_StateName = "USN_SKILL1", m_AnimName = "SOUNDING",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_DAGNY", m_fEventTime = 0.62 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "HAUL_FAR", m_AttackTargetUnit = false, m_fEventTimeMin = 0.76, m_fEventTimeMax = 0.76, m_fRangeMin = 550, m_fRangeMax = 950, m_HitStateChange = "USN_HAUL" },
            { m_DamageTempletName = "HAUL_NEAR", m_AttackTargetUnit = false, m_fEventTimeMin = 0.84, m_fEventTimeMax = 0.84, m_fRangeMin = 250, m_fRangeMax = 550, m_HitStateChange = "USN_HAUL" },
            { m_DamageTempletName = "SHOVE", m_fEventTimeMin = 0.92, m_fEventTimeMax = 0.92, m_fRangeMin = 0, m_fRangeMax = 250 },
        } },
        { m_StateName = "USN_HAUL", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_SKILL", m_SuperArmorLevel = "NSAL_SKILL",
            m_AnimName = "HAUL", m_AnimEndChangeState = "USN_ASTAND", m_listZVMEventBuff = { { m_BuffStrID = "BUFF_BRACED" } } },
        -- Slack Water: for a moment the tide cannot decide.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_DAGNY", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_DAGNY", m_fEventTime = 0.9 } },
            m_listZVMEventBuff = { { m_fEventTime = 1.4, m_BuffStrID = "BUFF_SLACK_SHIELD", m_fRange = 800, m_bMyTeam = true }, { m_fEventTime = 1.4, m_BuffStrID = "BUFF_SLACK_SHIELD" } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SLACK_WATER", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -600, m_fRangeMax = 900, m_AttackUnitCount = 20 },
        } },
    },
}
