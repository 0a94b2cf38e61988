-- Still leads the ship, and takes the shortest way.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_HUNTED",
    m_UnitSizeX = 220,
    m_UnitSizeY = 460,
    m_fGageOffsetY = 500,
    m_fShadowScaleX = 2,
    m_fShadowScaleY = 2,
    m_TargetNearRange = 230,
    m_SpeedRun = 130,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 520, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 1 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.5 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_FIGUREHEAD" }, { m_EffectName = "AB_FX_ENTRANCE_FIGUREHEAD" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "ATTACK", m_StateCoolTime = { 1.5, 1.7 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 330, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_SKILL1", m_DangerCharge = { m_fCancelDamageRate = 0.02 }, m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_FIGUREHEAD" } } },
        { m_StateName = "USN_STRIKE",
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.25 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_FIGUREHEAD_STRIKE" } },
            m_listZVMEventMove = { { m_fEventTime = 0.1, m_OffsetX = 380, m_MoveTime = 0.35, m_bLandMove = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "RAM", m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = -250, m_fRangeMax = 480, m_AttackUnitCount = 10 },
            } },
    },
}
