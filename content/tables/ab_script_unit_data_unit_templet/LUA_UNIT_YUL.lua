-- Does not like company. When somebody comes close she is on the next roof, and harder to hit for a while.
ZVMUnitTemplet = {
    m_TargetNearRange = 340,
    m_SpeedRun = 290,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 160 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 380 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 290 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT_BURST", m_StateCoolTime = { 1.0, 1.15 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.16, m_fEventTimeMax = 0.16, m_fRangeMin = 0, m_fRangeMax = 390 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 390 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 390 },
        } },
        -- Rooftop Run.
        { m_StateName = "USN_SKILL1", m_AnimName = "THROW",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_YUL", m_fEventTime = 0.02 } },
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_DUCKED", m_BuffTimeLevel = 3 } },
            m_listZVMEventMove = { { m_fEventTime = 0.05, m_OffsetX = -330, m_MoveTime = 0.45, m_bLandMove = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "PARTING_GIFT", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = -50, m_fRangeMax = 420, m_AttackUnitCount = 3 },
            } },
        -- Free Fall: it rains from above, and nobody reaches her. She is back on her feet just before the movement ends.
        { m_StateName = "USN_HYPER", m_bChangeIsAirUnit = true, m_fGAccel = 730,
            m_listZVMEventSpeedY = { { m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_SpeedY = 600 } },
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_YUL", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_YUL", m_fEventTime = 0.7, m_bLandConnect = true } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "FREE_FALL", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 1, m_fEventTimeMax = 1, m_fRangeMin = -50, m_fRangeMax = 450, m_AttackUnitCount = 6 },
            { m_DamageTempletName = "FREE_FALL", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -50, m_fRangeMax = 450, m_AttackUnitCount = 6 },
        } },
    },
}
