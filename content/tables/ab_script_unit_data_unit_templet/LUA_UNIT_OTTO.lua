-- A pillar box on its rounds. From what it carries it builds a lamp post that fights beside it.
ZVMUnitTemplet = {
    m_TargetNearRange = 60,
    m_SpeedRun = 270,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 300 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 270 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "PUNCH", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 120 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SMASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_bHitAir = false, m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 120, m_AttackUnitCount = 2 },
        } },
        -- Spare Parts.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_OTTO", m_fEventTime = 0.36 } },
            m_listZVMEventRespawn = {
            { m_fEventTime = 0.86, m_UnitStrID = "ZVM_UNIT_HOB", m_fOffsetX = -60, m_MaxCount = 1, m_bUsePerSkillLevel = 3 },
        } },
    },
}
