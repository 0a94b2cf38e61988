-- Carries the lantern. Each of her casts mends whoever is near a little; she wins long fights, not quick ones.
ZVMUnitTemplet = {
    m_TargetNearRange = 330,
    m_SpeedRun = 220,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 500 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 500 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 220 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.6, 1.8 },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_LIGHT", m_fEventTime = 0.4, m_OffsetX = 60, m_OffsetY = 130 } },
            m_listZVMEventHeal = { { m_fEventTime = 0.4, m_fHealRate = 0.025, m_fRangeMin = -350, m_fRangeMax = 350, m_MaxCount = 3 } } },
        -- Warm Lantern.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_ILSE", m_fEventTime = 0.56 } },
            m_listZVMEventSound = { { m_fEventTime = 0.86, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.86, m_fHealRate = 0.18, m_fRangeMin = -450, m_fRangeMax = 450, m_MaxCount = 4, m_fHealPowerPerSkillLevel = 0.06 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.86, m_BuffStrID = "BUFF_WARMTH", m_fRange = 450, m_bMyTeam = true, m_BuffStatLevelPerSkillLevel = 1 } } },
        -- The Long Way Home: for a while nobody dies.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_ILSE", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_ILSE", m_fEventTime = 1 } },
            m_listZVMEventSound = { { m_fEventTime = 1.4, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 1.4, m_fHealRate = 0.3, m_fRangeMin = -700, m_fRangeMax = 700, m_fHealPowerPerSkillLevel = 0.06 } },
            m_listZVMEventBuff = { { m_fEventTime = 1.4, m_BuffStrID = "BUFF_UNDYING", m_fRange = 700, m_bMyTeam = true } } },
    },
}
