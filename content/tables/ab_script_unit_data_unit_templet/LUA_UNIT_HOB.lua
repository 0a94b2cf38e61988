-- A kettle gun on short legs: it walks until it sees something, and looks up first. What it scalds, it slows.
ZVMUnitTemplet = {
    m_UnitSizeX = 110,
    m_TargetNearRange = 600,
    m_SeeRange = 650,
    m_SpeedRun = 130,
    m_fDamageBackFactor = 0,
    m_fDamageUpFactor = 0,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 600 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 130 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_StateCoolTime = { 1.4, 1.6 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SHIP", m_fEventTime = 0.25, m_BoneName = "HAND_R", m_OffsetX = 40, m_fScaleFactor = 0.8, m_fAddRotate = 14 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "CANNON", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = 0, m_fRangeMax = 650 },
        } },
        -- Kettle Shot.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_HOB", m_fEventTime = 0.41 } },
            m_listZVMEventDamageEffect = {
            { m_DEName = "DE_KETTLE", m_fEventTime = 0.86, m_OffsetX = 70, m_OffsetY = 150 },
        } },
    },
}
