-- A clockwork dog. It bites what is near, and when it rings, the whole street is awake and no use for a moment.
ZVMUnitTemplet = {
    m_UnitSizeX = 110,
    m_UnitSizeY = 150,
    m_fGageOffsetY = 190,
    m_TargetNearRange = 50,
    m_SpeedRun = 240,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 160 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK3", m_StateCoolTime = { 0.7, 0.8 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CLAW", m_bHitAir = false, m_fEventTimeMin = 0.34, m_fEventTimeMax = 0.34, m_fRangeMin = 0, m_fRangeMax = 110 },
        } },
        -- Alarm.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_CHIME", m_fEventTime = 0.3 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "ALARM", m_fEventTimeMin = 0.66, m_fEventTimeMax = 0.66, m_fRangeMin = -210, m_fRangeMax = 230, m_AttackUnitCount = 4 },
        } },
    },
}
