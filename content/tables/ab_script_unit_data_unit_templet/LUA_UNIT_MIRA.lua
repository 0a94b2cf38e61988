-- Nobody plays badly while she listens: around her everybody strikes faster.
ZVMUnitTemplet = {
    m_TargetNearRange = 320,
    m_SpeedRun = 220,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 500 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 500 } },
    m_listStaticBuffData = { { m_BuffStrID = "BUFF_ENSEMBLE" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 220 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.5, 1.7 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_NOTE", m_fEventTime = 0.4, m_OffsetX = 60, m_OffsetY = 130 },
        } },
        -- Encore: skills come back sooner.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_MIRA", m_fEventTime = 0.56 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.86, m_BuffStrID = "BUFF_ENCORE", m_fRange = 500, m_bMyTeam = true } },
            m_listZVMEventSound = { { m_fEventTime = 0.86, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.86, m_fHealRate = 0.12, m_fRangeMin = -500, m_fRangeMax = 500, m_MaxCount = 3, m_fHealPowerPerSkillLevel = 0.06 } } },
        -- Standing Ovation.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_MIRA", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_MIRA", m_fEventTime = 1 } },
            m_listZVMEventBuff = { { m_fEventTime = 1.4, m_BuffStrID = "BUFF_OVATION", m_fRange = 800, m_bMyTeam = true } },
            m_listZVMEventSound = { { m_fEventTime = 1.4, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 1.4, m_fHealRate = 0.25, m_fRangeMin = -800, m_fRangeMax = 800, m_fHealPowerPerSkillLevel = 0.06 } } },
    },
}
