-- Slow to come, slow to shoot, but she warms up: with each shell the next is loaded sooner.
ZVMUnitTemplet = {
    m_UnitSizeX = 150,
    m_UnitSizeY = 260,
    m_TargetNearRange = 560,
    m_SpeedRun = 120,
    m_fDamageBackFactor = 0.3,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 650 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 700 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 120 / 270 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_StateCoolTime = { 2.8, 3.0 },
            m_listZVMEventBuff = { { m_fEventTime = 0.3, m_BuffStrID = "BUFF_WARMED_UP" } },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_SHELL", m_fEventTime = 0.25, m_OffsetX = 90, m_OffsetY = 170 } } },
        -- Demolition Notice: three shells, one after the other.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_OLD_DOROTHY", m_fEventTime = 0.5 } },
            m_listZVMEventDamageEffect = {
            { m_DEName = "DE_SHELL", m_fEventTime = 0.6, m_OffsetX = 90, m_OffsetY = 170 },
            { m_DEName = "DE_SHELL", m_fEventTime = 0.85, m_OffsetX = 90, m_OffsetY = 170 },
            { m_DEName = "DE_SHELL", m_fEventTime = 1.1, m_OffsetX = 90, m_OffsetY = 170 },
        } },
        -- Grand Reopening: where the target stands, there is room for a new building.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_OLD_DOROTHY", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_OLD_DOROTHY", m_fEventTime = 0.9 } },
            m_listZVMEventDamageEffect = {
            { m_DEName = "DE_DEMOLITION", m_fEventTime = 1.3, m_bTargetPos = true },
        } },
    },
}
