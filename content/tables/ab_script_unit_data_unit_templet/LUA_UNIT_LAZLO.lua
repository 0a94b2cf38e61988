-- Tells people what will happen to them, so that it does not.
ZVMUnitTemplet = {
    m_TargetNearRange = 320,
    m_SpeedRun = 210,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 550 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 600 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.5, 1.7 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_BUBBLE", m_fEventTime = 0.4, m_OffsetX = 60, m_OffsetY = 130 },
        } },
        -- Dark Omen, for whoever has been hit already.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_LAZLO", m_fEventTime = 0.56 } },
            m_listZVMEventSound = { { m_fEventTime = 0.86, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.86, m_fHealRate = 0.16, m_fRangeMin = -500, m_fRangeMax = 500, m_MaxCount = 4, m_fHealPowerPerSkillLevel = 0.06 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "OMEN", m_ZVM_DAMAGE_TARGET_TYPE = "NDTT_MY_TEAM_NOT_SELF", m_bHitBossUnit = false, m_AttackTargetUnit = false,
                m_ConditionTarget = { m_fHPRate = { 0, 0.9 } }, m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -600, m_fRangeMax = 600 },
        } },
        -- Nothing Will Happen: everybody else is ready at once.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_LAZLO", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_LAZLO", m_fEventTime = 0.9 } },
            m_listZVMEventSound = { { m_fEventTime = 1.4, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 1.4, m_fHealRate = 0.25, m_fRangeMin = -800, m_fRangeMax = 800, m_fHealPowerPerSkillLevel = 0.06 } },
            m_listZVMEventBuff = { { m_fEventTime = 1.4, m_BuffStrID = "BUFF_QUIET_EVENING", m_fRange = 800, m_bMyTeam = true } } },
    },
}
