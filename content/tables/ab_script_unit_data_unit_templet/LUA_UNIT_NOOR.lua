-- Her skills do not come with time but with blows: each of her own brings the next watch nearer.
ZVMUnitTemplet = {
    m_TargetNearRange = 70,
    m_SpeedRun = 220,
    m_fDamageBackFactor = 0.5,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 350 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 350 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 220 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 1.5, 1.7 },
            m_listZVMEventChangeCooltime = {
                { m_fEventAnimTime = 0.44, m_TargetStateName = "USN_SKILL1", m_eChangeType = "ADD_SECONDS", m_fChangeValue = -2.4 },
                { m_fEventAnimTime = 0.44, m_TargetStateName = "USN_HYPER", m_eChangeType = "ADD_SECONDS", m_fChangeValue = -2.4 },
            },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 150, m_AttackUnitCount = 3 },
            } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_StateCoolTime = { 1.2, 1.3 },
            m_listZVMEventChangeCooltime = {
                { m_fEventAnimTime = 0.28, m_TargetStateName = "USN_SKILL1", m_eChangeType = "ADD_SECONDS", m_fChangeValue = -1.8 },
                { m_fEventAnimTime = 0.28, m_TargetStateName = "USN_HYPER", m_eChangeType = "ADD_SECONDS", m_fChangeValue = -1.8 },
            },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "SHOVE", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 150 },
            } },
        -- Night Watch: she takes part of what is meant for the others.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NOOR", m_fEventTime = 0.3 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.5, m_BuffStrID = "BUFF_NIGHT_WATCH" }, { m_fEventTime = 0.5, m_BuffStrID = "BUFF_BRACED" }, { m_fEventTime = 0.5, m_BuffStrID = "BUFF_UNMOVED", m_BuffStatLevelPerSkillLevel = 1 } } },
        -- Until Morning.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_NOOR", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_NOOR", m_fEventTime = 0.9 } },
            m_listZVMEventAgro = { { m_fEventTime = 1, m_fRange = 700, m_fDurationTime = 7 } },
            m_listZVMEventBuff = { { m_fEventTime = 1, m_BuffStrID = "BUFF_UNTIL_MORNING" } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "STEAM", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -250, m_fRangeMax = 300, m_AttackUnitCount = 12 },
            } },
    },
}
