-- Went down forty years ago, with the anchor. It fells whole rows.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_HUNTED",
    m_UnitSizeX = 200,
    m_UnitSizeY = 400,
    m_fGageOffsetY = 440,
    m_fShadowScaleX = 2.1,
    m_fShadowScaleY = 2.1,
    m_TargetNearRange = 150,
    m_SpeedRun = 110,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 330, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 110 / 290 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.25 }, { m_fEventTime = 2.05, m_fCameraCrashGap = 16, m_fCameraCrashTime = 0.4 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_DROWNED_DIVER" }, { m_EffectName = "AB_FX_ENTRANCE_DROWNED_DIVER" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SMASH", m_StateCoolTime = { 1.9, 2.2 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 290, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_SKILL1", m_StateCoolTime = 32,
            m_DangerCharge = { m_fChargeTime = 5.5, m_fCancelDamageRate = 0.04, m_SuccessState = "USN_STRIKE", m_CancelState = "USN_OPEN" },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_DROWNED_DIVER" } } },
        { m_StateName = "USN_STRIKE",
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.2 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_DROWNED_DIVER_STRIKE" } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "ANCHOR", m_fEventTimeMin = 0.2, m_fEventTimeMax = 0.2, m_fRangeMin = -30, m_fRangeMax = 530, m_AttackUnitCount = 10 },
            } },
    },
}
