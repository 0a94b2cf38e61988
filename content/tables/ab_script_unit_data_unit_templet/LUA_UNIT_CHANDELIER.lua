-- It leads the dance, and the others burn.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_HUNTED",
    m_UnitSizeX = 260,
    m_UnitSizeY = 470,
    m_fGageOffsetY = 510,
    m_fShadowScaleX = 2.3,
    m_fShadowScaleY = 2.2,
    m_TargetNearRange = 210,
    m_SpeedRun = 140,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 600, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 0.8 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.78 } },
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fColorR = 0.35, m_fColorG = 0.35, m_fColorB = 0.5, m_fMapColorKeepTime = 2.4, m_fMapColorReturnTime = 0.5 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_CHANDELIER" }, { m_EffectName = "AB_FX_ENTRANCE_CHANDELIER" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK", m_StateCoolTime = { 1.5, 1.7 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_fEventTimeMin = 0.36, m_fEventTimeMax = 0.36, m_fRangeMin = 0, m_fRangeMax = 320, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_SKILL1", m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_CHANDELIER" } } },
        { m_StateName = "USN_STRIKE",
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.4 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_CHANDELIER_STRIKE" } },
            m_listZVMEventDamageEffect = {
                { m_DEName = "DE_CANDLE", m_fEventTime = 0.1, m_OffsetX = 190 },
                { m_DEName = "DE_CANDLE", m_fEventTime = 0.18, m_OffsetX = 370 },
                { m_DEName = "DE_CANDLE", m_fEventTime = 0.26, m_OffsetX = 550 },
                { m_DEName = "DE_CANDLE", m_fEventTime = 0.34, m_OffsetX = 730 },
                { m_DEName = "DE_CANDLE", m_fEventTime = 0.42, m_OffsetX = -190 },
            } },
    },
}
