-- Slow as a tower, and as bright: in its light nobody hides and nobody dodges, whoever it is that shoots.
ZVMUnitTemplet = {
    m_UnitSizeX = 130,
    m_UnitSizeY = 290,
    m_fGageOffsetY = 330,
    m_TargetNearRange = 480,
    m_SpeedRun = 130,
    m_fDamageBackFactor = 0.3,
    m_listFixedStatusEffect = { "NUSE_DETECTER" },
    m_listStaticBuffData = { { m_BuffStrID = "BUFF_LAMPLIGHT" } },
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 450 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 600 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_StateCoolTime = { 2.3, 2.5 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "BEAM", m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = 0, m_fRangeMax = 560, m_AttackUnitCount = 4 },
        } },
        -- Full Turn: once around, also over those who thought they had passed.
        { m_StateName = "USN_SKILL1", m_listZVMEventAttack = {
            { m_DamageTempletName = "FULL_TURN", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -500, m_fRangeMax = 500, m_AttackUnitCount = 10 },
        } },
        -- Safe Harbour: the light is at the back of some and in the eyes of others.
        { m_StateName = "USN_HYPER",
            m_listZVMEventBuff = { { m_fEventTime = 1.2, m_BuffStrID = "BUFF_SAFE_HARBOUR", m_fRange = 700, m_bMyTeam = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "GLARE", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -200, m_fRangeMax = 700, m_AttackUnitCount = 12 },
            } },
    },
}
