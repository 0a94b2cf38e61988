-- An empty coat has room. Whoever of ours is hurt goes in for a moment, and he takes the blows.
ZVMUnitTemplet = {
    m_TargetNearRange = 60,
    m_SpeedRun = 210,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 350 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 145, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "CLAW", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 125, m_AttackUnitCount = 2 },
        } },
        -- Room for One.
        { m_StateName = "USN_SKILL1", m_AnimName = "OPEN_COAT",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_WICK", m_fEventTime = 0.4 } },
            m_listZVMEventAgro = { { m_fEventTime = 0.7, m_fRange = 500, m_fDurationTime = 4 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.7, m_BuffStrID = "BUFF_BRACED" }, { m_fEventTime = 0.7, m_BuffStrID = "BUFF_UNMOVED", m_BuffStatLevelPerSkillLevel = 1 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "ROOM_FOR_ONE", m_ZVM_DAMAGE_TARGET_TYPE = "NDTT_MY_TEAM_NOT_SELF", m_bHitBossUnit = false, m_AttackTargetUnit = false,
                m_ConditionTarget = { m_fHPRate = { 0, 0.7 } }, m_fEventTimeMin = 0.7, m_fEventTimeMax = 0.7, m_fRangeMin = -550, m_fRangeMax = 350 },
        } },
    },
}
