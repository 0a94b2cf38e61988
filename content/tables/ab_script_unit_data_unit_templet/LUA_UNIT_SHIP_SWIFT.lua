-- Light and quick: it shoots often, and its salvoes come down before anybody has looked up.
ZVMUnitTemplet = {
    m_listStaticBuffData = { { m_BuffStrID = "BUFF_WIND_AT_THE_BACK", m_Condition = { m_SkillStrID = "SHIP_SKILL_SHIP_SWIFT_2" } } },
    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK2", m_StateCoolTime = { 1.7, 1.9 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SHIP", m_fEventTime = 0.14, m_BoneName = "HAND_R", m_OffsetX = 40, m_fScaleFactor = 0.8 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SHIP_GUN", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.16, m_fEventTimeMax = 0.16, m_fRangeMin = 0, m_fRangeMax = 520 },
        } },
        -- Flyby.
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_SWIFT_1_NAME", m_StateCoolTime = 20, m_listZVMEventDamageEffect = { { m_DEName = "DE_FLYBY", m_fEventTime = 0.3, m_bShipSkillPos = true } } },
        -- Full Throttle.
        { m_StateName = "USN_SKILL2", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_SWIFT_3_NAME", m_StateCoolTime = 40,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHIP_FULL_THROTTLE", m_fEventTime = 0.3, m_bLandConnect = true } },
            m_listZVMEventBuff = { { m_fEventTime = 0.4, m_BuffStrID = "BUFF_FULL_THROTTLE", m_fRange = 9999, m_bMyTeam = true } } },
    },
}
