-- Unloads the ships that sank. Whoever stands on the lane may be cargo.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_HUNTED",
    m_UnitSizeX = 200,
    m_UnitSizeY = 440,
    m_fGageOffsetY = 480,
    m_fShadowScaleX = 2,
    m_fShadowScaleY = 2,
    m_TargetNearRange = 260,
    m_SpeedRun = 120,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 650, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 120 / 250 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.45 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_NIGHT_CRANE" }, { m_EffectName = "AB_FX_ENTRANCE_NIGHT_CRANE" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 2.0, 2.3 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 330, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_SKILL1", m_DangerCharge = { m_fCancelDamageRate = 0.02 }, m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NIGHT_CRANE" } } },
        { m_StateName = "USN_STRIKE",
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.24 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NIGHT_CRANE_STRIKE" } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "CARGO_HOOK", m_fEventTimeMin = 0.24, m_fEventTimeMax = 0.24, m_fRangeMin = 60, m_fRangeMax = 830, m_AttackUnitCount = 10 },
            } },
    },
}
