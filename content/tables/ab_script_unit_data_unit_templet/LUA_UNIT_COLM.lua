-- Does little harm, but nobody reaches him in a hurry. Wet friends do not burn: he washes off what was done to them.
ZVMUnitTemplet = {
    m_TargetNearRange = 240,
    m_SpeedRun = 230,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 400 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 230 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_StateCoolTime = { 1.7, 1.9 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_WATER", m_fEventTime = 0.22, m_BoneName = "HAND_R", m_OffsetX = 30 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "HOSE", m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = 0, m_fRangeMax = 300, m_AttackUnitCount = 2 },
        } },
        -- Bucket Chain.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_COLM", m_fEventTime = 0.36 } },
            m_listZVMEventDispel = { { m_fEventTime = 0.8, m_fRangeMin = -400, m_fRangeMax = 400, m_MaxCount = 4 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.86, m_BuffStrID = "BUFF_DRENCHED", m_fRange = 400, m_bMyTeam = true } },
            m_listZVMEventSound = { { m_fEventTime = 0.86, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.86, m_fHealRate = 0.08, m_fRangeMin = -400, m_fRangeMax = 400, m_MaxCount = 4, m_fHealPowerPerSkillLevel = 0.06 } } },
    },
}
