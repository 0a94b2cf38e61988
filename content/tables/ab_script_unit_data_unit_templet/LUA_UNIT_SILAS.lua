-- A doctor who works up close. What he takes from one he gives to another.
ZVMUnitTemplet = {
    m_TargetNearRange = 80,
    m_SpeedRun = 210,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 200 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 500 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_StateCoolTime = { 0.95, 1.1 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "SCALPEL", m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 150 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH", m_StateCoolTime = { 0.95, 1.1 },
            m_listZVMEventHeal = { { m_fEventTime = 0.3, m_fHealRate = 0.035, m_fRangeMin = -400, m_fRangeMax = 250, m_MaxCount = 3 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SCALPEL", m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 150, m_AttackUnitCount = 2 },
        } },
        -- Second Opinion.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_SILAS", m_fEventTime = 0.66 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SECOND_OPINION", m_SoundName = "FX_SLASH", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 260 },
            { m_DamageTempletName = "STITCHES", m_ZVM_DAMAGE_TARGET_TYPE = "NDTT_MY_TEAM", m_bHitBossUnit = false, m_AttackTargetUnit = false,
                m_ConditionTarget = { m_fHPRate = { 0, 0.75 } }, m_fEventTimeMin = 1, m_fEventTimeMax = 1, m_fRangeMin = -700, m_fRangeMax = 400, m_AttackUnitCount = 2, m_AttackUnitCountOnly = true },
        } },
        -- Night Operation: everybody at once, in either sense.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_SILAS", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_SILAS", m_fEventTime = 0.9 } },
            m_listZVMEventDispel = { { m_fEventTime = 1.4, m_bDebuff = true, m_bTargetSelf = true } },
            m_listZVMEventSound = { { m_fEventTime = 1.4, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 1.4, m_fHealRate = 0.3, m_fRangeMin = -800, m_fRangeMax = 800, m_fHealPowerPerSkillLevel = 0.06 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "NIGHT_OPERATION", m_SoundName = "FX_SLASH", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -700, m_fRangeMax = 900, m_AttackUnitCount = 20 },
        } },
    },
}
