-- Her block is as long as her lamp can be seen. At danger everybody on foot stops in it; ours have the line clear.
ZVMUnitTemplet = {
    m_TargetNearRange = 500,
    m_SeeRange = 650,
    m_SpeedRun = 130,
    m_fDamageBackFactor = 0,
    m_fDamageUpFactor = 0,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_fRangeMin = 110 }, { m_StateName = "USN_ATTACK2", m_fRangeMax = 110 } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 420 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 650 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.4, 1.55 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SIGNAL", m_fEventTime = 0.38, m_OffsetX = 70, m_OffsetY = 190 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SIGNAL", m_fEventTimeMin = 0.42, m_fEventTimeMax = 0.42, m_fRangeMin = 0, m_fRangeMax = 580, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SMASH", m_StateCoolTime = { 1.4, 1.55 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 170, m_AttackUnitCount = 3 },
        } },
        -- Signal at Danger.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_ROZA", m_fEventTime = 0.56 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.86, m_BuffStrID = "BUFF_LINE_CLEAR", m_fRange = 700, m_bMyTeam = true } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "AT_DANGER", m_bHitAir = false, m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -300, m_fRangeMax = 500, m_AttackUnitCount = 12 },
        } },
        -- The 11:58: no longer in the timetable.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_ROZA", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_ROZA", m_fEventTime = 0.7 } },
            m_listZVMEventSound = { { m_fEventTime = 0.8, m_listSoundName = { "FX_TRAM_BELL" } } },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_LAST_TRAIN", m_fEventTime = 1.2, m_OffsetX = -900 } } },
    },
}
