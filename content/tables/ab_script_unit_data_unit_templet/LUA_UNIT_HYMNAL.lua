-- While it sings, the others do not tire.
ZVMUnitTemplet = {
    m_TargetNearRange = 380,
    m_SpeedRun = 190,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 550, m_fStartCool = 0.4 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 190 / 240 },
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.9, 2.2 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_HYMN", m_fEventTime = 0.4, m_OffsetX = 60, m_OffsetY = 130 },
        } },
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_UNIT_HYMNAL_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_StateCoolTime = 14,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_HYMNAL", m_fEventTime = 0.56 } },
            m_listZVMEventSound = { { m_fEventTime = 0.86, m_listSoundName = { "FX_HEAL" } } },
            m_listZVMEventHeal = { { m_fEventTime = 0.86, m_fHealRate = 0.15, m_fRangeMin = -500, m_fRangeMax = 500, m_MaxCount = 5 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.86, m_BuffStrID = "BUFF_HYMN", m_fRange = 500, m_bMyTeam = true } } },
    },
}
