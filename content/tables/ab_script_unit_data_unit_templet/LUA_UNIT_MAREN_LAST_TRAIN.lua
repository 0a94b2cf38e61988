-- The same Maren, years later and on time: she arrives with a blow, and runs straight through a line.
ZVMUnitTemplet = {
    m_TargetNearRange = 70,
    m_SpeedRun = 320,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 380 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 300 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 320 / 240 },
        { m_StateName = "USN_START", m_bInvincibleState = true,
            m_listZVMEventEffect = {
                { m_EffectName = "AB_FX_ARRIVAL" },
                { m_EffectName = "AB_FX_EXPLOSION", m_fEventTime = 0.27 },
            },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "LANDING", m_fEventTimeMin = 0.27, m_fEventTimeMax = 0.27, m_fRangeMin = -220, m_fRangeMax = 220, m_AttackUnitCount = 10 },
        } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 130, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 130, m_AttackUnitCount = 2 },
        } },
        -- Express Line: 450 units forward, no stops.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_MAREN_LAST_TRAIN", m_fEventTime = 0.48 } },
            m_listZVMEventMove = { { m_fEventTime = 0.5, m_OffsetX = 450, m_MoveTime = 0.4, m_bLandMove = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "RUN_OVER", m_bHitAir = false, m_SoundName = "FX_RAM", m_fLocalVol = 0.7, m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -450, m_fRangeMax = 120, m_AttackUnitCount = 8 },
            } },
        -- Terminus.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_MAREN_LAST_TRAIN", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_MAREN_LAST_TRAIN", m_fEventTime = 1 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "TERMINUS", m_SoundName = "FX_RAM", m_fLocalVol = 0.7, m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -250, m_fRangeMax = 350, m_AttackUnitCount = 10 },
        } },
    },
}
