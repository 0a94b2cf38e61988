-- Her pole reaches what stands and what flies. She stays nearer than other rangers do, and cannot be caught for a while.
ZVMUnitTemplet = {
    m_TargetNearRange = 190,
    m_SpeedRun = 250,
    m_fDamageBackFactor = 0.6,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 380 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 300 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_StateCoolTime = { 0.9, 1.0 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_POLE", m_fEventTime = 0.2 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "POLE", m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 270, m_AttackUnitCount = 2 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_StateCoolTime = { 0.9, 1.0 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "POLE", m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = -40, m_fRangeMax = 240, m_AttackUnitCount = 3 },
        } },
        -- Tension: the wire for those who walk, the pole for those who fly.
        { m_StateName = "USN_SKILL1",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_CORDELIA", m_fEventTime = 0.56 } },
            m_listZVMEventDamageEffect = { { m_DEName = "DE_WIRE", m_fEventTime = 0.7, m_OffsetX = 280 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SWEEP_DOWN", m_bHitLand = false, m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = -80, m_fRangeMax = 480, m_AttackUnitCount = 6 },
        } },
        -- Without a Net.
        { m_StateName = "USN_HYPER",
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_CORDELIA", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_CORDELIA", m_fEventTime = 0.6 } },
            m_listZVMEventBuff = { { m_fEventTime = 0.6, m_BuffStrID = "BUFF_NO_NET" } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "POLE_TURN", m_fEventTimeMin = 1, m_fEventTimeMax = 1, m_fRangeMin = -330, m_fRangeMax = 330, m_AttackUnitCount = 10 },
            { m_DamageTempletName = "POLE_TURN", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -330, m_fRangeMax = 330, m_AttackUnitCount = 10 },
            { m_DamageTempletName = "POLE_TURN", m_fEventTimeMin = 1.8, m_fEventTimeMax = 1.8, m_fRangeMin = -330, m_fRangeMax = 330, m_AttackUnitCount = 10 },
        } },
    },
}
