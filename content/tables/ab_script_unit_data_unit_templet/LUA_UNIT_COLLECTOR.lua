-- Shoots at the last row, and now and then collects what the company had saved for its next deployment.
ZVMUnitTemplet = {
    m_TargetNearRange = 650,
    m_SeeRange = 750,
    m_SpeedRun = 190,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 700, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 190 / 240 },
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 2.3, 2.6 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SNIPE_DARK", m_fEventTime = 0.63, m_BoneName = "HAND_R", m_OffsetX = 60 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SNIPE", m_fEventTimeMin = 0.63, m_fEventTimeMax = 0.63, m_fRangeMin = 0, m_fRangeMax = 730 },
        } },
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_UNIT_COLLECTOR_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_StateCoolTime = 18,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_COLLECTOR", m_fEventTime = 0.26 } },
            m_listZVMEventCost = { { m_fEventTime = 0.86, m_RemoveCost = 1 } } },
    },
}
