-- Every lamp in the city has burned it. Now it burns back.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_HUNTED",
    m_UnitSizeX = 330,
    m_UnitSizeY = 320,
    m_fGageOffsetY = 360,
    m_fShadowScaleX = 3.2,
    m_fShadowScaleY = 2.2,
    m_TargetNearRange = 330,
    m_SpeedRun = 130,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 700, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 1 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.6 } },
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fColorR = 0.35, m_fColorG = 0.35, m_fColorB = 0.5, m_fMapColorKeepTime = 1.5, m_fMapColorReturnTime = 0.5 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_LAMP_WHALE" }, { m_EffectName = "AB_FX_ENTRANCE_LAMP_WHALE" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK", m_StateCoolTime = { 1.8, 2.1 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_fEventTimeMin = 0.34, m_fEventTimeMax = 0.34, m_fRangeMin = 0, m_fRangeMax = 440, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_SKILL1", m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_LAMP_WHALE" } } },
        { m_StateName = "USN_STRIKE",
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.22 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_LAMP_WHALE_STRIKE" } },
            m_listZVMEventDamageEffect = {
                { m_DEName = "DE_BURNING_OIL", m_fEventTime = 0.2, m_OffsetX = 420 },
                { m_DEName = "DE_BURNING_OIL", m_fEventTime = 0.32, m_OffsetX = 640 },
                { m_DEName = "DE_BURNING_OIL", m_fEventTime = 0.44, m_OffsetX = 860 },
            } },
    },
}
