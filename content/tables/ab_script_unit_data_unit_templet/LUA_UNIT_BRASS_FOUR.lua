-- A walking bulkhead: what comes from the front loses a third of its force. Get behind it.
ZVMUnitTemplet = {
    m_UnitSizeX = 120,
    m_UnitSizeY = 270,
    m_fGageOffsetY = 310,
    m_fShadowScaleX = 1.3,
    m_fShadowScaleY = 1.3,
    m_TargetNearRange = 60,
    m_SpeedRun = 180,
    m_fDamageBackFactor = 0.4,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 300 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 300 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ASTAND", m_listZVMEventDefence = { { m_fEventTimeMax = 99, m_bDefenceBack = false, m_fDamageReduceRate = 0.35 } } },
        { m_StateName = "USN_RUN", m_listZVMEventDefence = { { m_fEventTimeMax = 99, m_bDefenceBack = false, m_fDamageReduceRate = 0.35 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 1.7, 1.9 },
            m_listZVMEventDefence = { { m_fEventTimeMax = 99, m_bDefenceBack = false, m_fDamageReduceRate = 0.35 } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 140, m_AttackUnitCount = 3 },
            } },
        -- Bulkhead: a barrier for all who stand close.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_BRASS_FOUR", m_fEventTime = 0.2 } },
            m_listZVMEventBuff = {
            { m_fEventTime = 0.5, m_BuffStrID = "BUFF_BULKHEAD", m_fRange = 260, m_bMyTeam = true, m_BuffStatLevelPerSkillLevel = 1 },
        } },
        -- Steam Curtain.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_BRASS_FOUR", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_BRASS_FOUR", m_fEventTime = 0.9 } },
            m_listZVMEventBuff = { { m_fEventTime = 1.2, m_BuffStrID = "BUFF_STEAM", m_fRange = 600, m_bMyTeam = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "STEAM", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = 0, m_fRangeMax = 450, m_AttackUnitCount = 12 },
            } },
    },
}
