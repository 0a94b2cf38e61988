-- A gambler's sabre. While he waits for a blow he answers it, and who struck him staggers.
ZVMUnitTemplet = {
    m_TargetNearRange = 70,
    m_SpeedRun = 280,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 150 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 250 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 280 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 140 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "THRUST", m_StateCoolTime = { 0.8, 0.9 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 140 },
        } },
        -- House Rules: he stands with his guard open; the first to strike pays.
        { m_StateName = "USN_SKILL1", m_AnimName = "ASTAND", m_bNormalRevengeState = true, m_bRevengeState = true, m_RevengeChangeState = "USN_COUNTER",
            m_AnimEndChangeState = "USN_COUNTER",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_LUCAN", m_bStateEndStop = true, m_bStateEndStopForce = true } },
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_BRACED" } } },
        { m_StateName = "USN_COUNTER", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_SKILL", m_SuperArmorLevel = "NSAL_SKILL",
            m_AnimName = "SLASH_UP", m_AnimEndChangeState = "USN_ASTAND", m_bInvincibleState = true,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_LUCAN_COUNTER", m_fEventTime = 0.26 } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "COUNTER", m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = -100, m_fRangeMax = 220, m_AttackUnitCount = 4 },
            } },
        -- All In.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_LUCAN", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_LUCAN", m_fEventTime = 0.9 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "ALL_IN", m_SoundName = "FX_SLASH", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -100, m_fRangeMax = 350, m_AttackUnitCount = 5 },
        } },
    },
}
