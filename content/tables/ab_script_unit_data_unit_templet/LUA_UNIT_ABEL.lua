-- He puts the bell down wherever it is needed, and rings it. Every third stroke sends the street to sleep.
ZVMUnitTemplet = {
    m_UnitSizeX = 110,
    m_TargetNearRange = 300,
    m_SeeRange = 400,
    m_bNoMove = true,
    m_bNoRun = true,
    m_fDamageBackFactor = 0,
    m_fDamageUpFactor = 0,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 350 } },
    m_listAccumStateChangePack = { { m_listAccumStateChange = {
        { m_listAccumStateName = { "USN_ATTACK1" }, m_AccumCount = 2, m_TargetStateName = "USN_THIRD_STROKE", m_AirTargetStateName = "USN_THIRD_STROKE" },
    } } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.7, 1.9 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_PEAL", m_fEventTime = 0.38 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "PEAL", m_fEventTimeMin = 0.4, m_fEventTimeMax = 0.4, m_fRangeMin = -350, m_fRangeMax = 350, m_AttackUnitCount = 4 },
        } },
        { m_StateName = "USN_THIRD_STROKE", m_ZVM_UNIT_STATE_TYPE = "NUST_ATTACK", m_ZVM_SKILL_TYPE = "NST_ATTACK", m_SuperArmorLevel = "NSAL_SKILL",
            m_AnimName = "SMASH", m_AnimEndChangeState = "USN_ASTAND",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_PEAL", m_fEventTime = 0.42, m_fScaleFactor = 1.15 } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "LULLABY", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = -350, m_fRangeMax = 350, m_AttackUnitCount = 4 },
            } },
        -- Evensong: loud enough for the next street.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_ABEL", m_fEventTime = 0.51 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "TOLL", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -500, m_fRangeMax = 500, m_AttackUnitCount = 8 },
        } },
    },
}
