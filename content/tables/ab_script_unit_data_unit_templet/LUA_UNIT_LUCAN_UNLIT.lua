-- Lucan after the lights went out. He feeds on what he kills, and for a few seconds nobody can find him.
ZVMUnitTemplet = {
    m_TargetNearRange = 70,
    m_SpeedRun = 320,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 500 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 350 } },
    m_listKillFeedBack = { { m_fHPRate = 0.15 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 320 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SLASH", m_StateCoolTime = { 0.9, 1.0 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 140, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_StateCoolTime = { 0.9, 1.0 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 140, m_AttackUnitCount = 2 },
        } },
        -- Empty Chair: he is gone, and then he stands behind his target.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = {
                { m_EffectName = "AB_FX_SKILL_LUCAN_UNLIT", m_fEventTime = 0.45 },
                { m_EffectName = "AB_FX_SKILL_LUCAN_UNLIT_STAB", m_fEventTime = 0.82 },
            },
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_UNSEEN" } },
            m_listZVMEventMove = { { m_fEventTime = 0.5, m_bTargetUnit = true, m_bOffsetDependMe = true, m_OffsetX = 110, m_bLandMove = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "BACKSTAB", m_bHitAir = false, m_SoundName = "FX_SLASH", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -180, m_fRangeMax = 180 },
            } },
        -- Lights Out: nobody around him remembers a single trick.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_LUCAN_UNLIT", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_LUCAN_UNLIT", m_fEventTime = 0.9 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "LIGHTS_OUT", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -450, m_fRangeMax = 450, m_AttackUnitCount = 12 },
        } },
    },
}
