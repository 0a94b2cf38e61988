-- Holds its light on one spot until the ground burns. The street stays hot: whoever comes after has to walk through it.
ZVMUnitTemplet = {
    m_UnitSizeX = 130,
    m_UnitSizeY = 290,
    m_fGageOffsetY = 330,
    m_fShadowScaleX = 1.3,
    m_fShadowScaleY = 1.3,
    m_TargetNearRange = 480,
    m_SpeedRun = 130,
    m_fDamageBackFactor = 0.3,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 450 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 600 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 130 / 300 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT", m_StateCoolTime = { 2.6, 2.8 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_BEAM", m_fEventTime = 0.22, m_OffsetY = 250 } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "BEAM", m_bHitAir = false, m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = 0, m_fRangeMax = 560 },
            },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_BURNT_GROUND", m_fEventTime = 0.3, m_bTargetPos = true } } },
        -- Burning Glass: three fires in a row, and nobody jumps that far.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_PHAROS", m_fEventTime = 0.5 } },
            m_listZVMEventDamageEffect = {
            { m_DEName = "DE_BURNT_GROUND", m_fEventTime = 0.7, m_OffsetX = 200 },
            { m_DEName = "DE_BURNT_GROUND", m_fEventTime = 0.85, m_OffsetX = 350 },
            { m_DEName = "DE_BURNT_GROUND", m_fEventTime = 1, m_OffsetX = 500 },
        } },
        -- Safe Harbour: the light is at the back of some and in the eyes of others.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_PHAROS", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_PHAROS", m_fEventTime = 0.9 } },
            m_listZVMEventBuff = { { m_fEventTime = 1.2, m_BuffStrID = "BUFF_SAFE_HARBOUR", m_fRange = 700, m_bMyTeam = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "GLARE", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -200, m_fRangeMax = 700, m_AttackUnitCount = 12 },
            } },
    },
}
