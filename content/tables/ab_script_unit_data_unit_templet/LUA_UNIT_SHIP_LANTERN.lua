-- A rescue ship with more guns than it needs.
ZVMUnitTemplet = {
    m_listStaticBuffData = { { m_BuffStrID = "BUFF_NIGHT_RATES", m_Condition = { m_SkillStrID = "SHIP_SKILL_SHIP_LANTERN_2" } } },
    m_dicZVMUnitState = {
        -- Street Sweep.
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_LANTERN_1_NAME", m_StateCoolTime = 30, m_listZVMEventDamageEffect = { { m_DEName = "DE_BROADSIDE", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        -- Warm Light.
        { m_StateName = "USN_SKILL2", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_LANTERN_3_NAME", m_StateCoolTime = 45,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHIP_WARM_LIGHT", m_fEventTime = 0.35, m_bLandConnect = true } },
            m_listZVMEventSound = { { m_fEventTime = 0.64, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.64, m_fHealRate = 0.3 } } },
    },
}
