-- It fights with fog: who stands in it is slow, and burns.
ZVMUnitTemplet = {
    m_listStaticBuffData = { { m_BuffStrID = "BUFF_QUIET_HARBOUR", m_Condition = { m_SkillStrID = "SHIP_SKILL_SHIP_VEIL_2" } } },
    m_dicZVMUnitState = {
        -- Fog Bank.
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_VEIL_1_NAME", m_StateCoolTime = 30, m_listZVMEventDamageEffect = { { m_DEName = "DE_FOG_BANK", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        -- Lights Out.
        { m_StateName = "USN_SKILL2", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_VEIL_3_NAME", m_StateCoolTime = 60,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHIP_LIGHTS_OUT", m_fEventTime = 0.3, m_bLandConnect = true } },
            m_listZVMEventStun = { { m_fEventTime = 0.64, m_fStunTime = 2.5 } } },
        -- Her horn, where a battle calls for it: her passengers are about to go ashore.
        { m_StateName = "USN_HORN", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "SKILL", m_AnimEndChangeState = "USN_ASTAND",
            m_listZVMEventSound = { { m_fEventTime = 0.1, m_listSoundName = { "FX_SHIP_HORN" }, m_fFocusRange = 0 } },
            m_listZVMEventText = { { m_fEventTime = 0.1, m_Text = "SI_BATTLE_FERRY_HORN" } } },
    },
}
