-- Night shift, pistol at arm's length. Every kill brings her next Last Call nearer: she lives off crowds.
ZVMUnitTemplet = {
    m_bUseMotionBlur = true,
    m_TargetNearRange = 150,
    m_SpeedRun = 290,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 320 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 300 } },
    m_listKillFeedBack = { { m_fSkillCoolTimeAdd = -5, m_fHyperSkillCoolTimeAdd = -3 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 290 / 240 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_StateCoolTime = { 0.8, 0.95 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "SHOT", m_bHitAir = false, m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = 0, m_fRangeMax = 200 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "THRUST", m_listZVMEventAttack = {
            { m_DamageTempletName = "PUNCH", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 200 },
        } },
        -- Last Call: a step up to the target and a shot that nobody argues with.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventMotionBlur = { { m_fEventTimeMin = 0.2, m_fEventTimeMax = 0.7, m_fColorR = 0.3, m_fColorG = 0.8 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_MAREN", m_fEventTime = 0.66 } },
            m_listZVMEventMove = { { m_fEventTime = 0.3, m_bTargetUnit = true, m_OffsetX = -110, m_MoveTime = 0.35, m_bLandMove = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "POINT_BLANK", m_bHitAir = false, m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 320, m_AttackUnitCount = 3 },
            } },
        -- Closing Time: whoever still stands is asked to leave.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_MAREN", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_MAREN", m_fEventTime = 1 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "BARRAGE", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -100, m_fRangeMax = 420, m_AttackUnitCount = 8 },
            { m_DamageTempletName = "EXECUTION", m_fEventTimeMin = 1.9, m_fEventTimeMax = 1.9, m_fRangeMin = -100, m_fRangeMax = 420, m_AttackUnitCount = 8 },
        } },
    },
}
