-- Keeps the hotel's books. Room Service pays back part of what the next deployment costs.
ZVMUnitTemplet = {
    m_TargetNearRange = 300,
    m_SpeedRun = 220,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 500 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 220 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.6, 1.8 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_TEA", m_fEventTime = 0.4, m_OffsetX = 60, m_OffsetY = 130 },
        } },
        -- Room Service.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_GRETA", m_fEventTime = 0.56 } },
            m_listZVMEventCost = { { m_fEventTime = 0.86, m_AddCost = 1, m_CostPerSkillLevel = 0.06 } },
            m_listZVMEventSound = { { m_fEventTime = 0.86, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.86, m_fHealRate = 0.12, m_fRangeMin = -400, m_fRangeMax = 400, m_MaxCount = 2, m_fHealPowerPerSkillLevel = 0.06 } } },
    },
}
