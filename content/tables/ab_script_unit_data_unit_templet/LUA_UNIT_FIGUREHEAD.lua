-- Still leads the ship, and takes the shortest way.
-- Enough damage while it winds up breaks the blow off. Broken or not, its weak point then lies open for four seconds.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_GREAT",
    m_UnitSizeX = 220,
    m_UnitSizeY = 460,
    m_fGageOffsetY = 500,
    m_fShadowScaleX = 2,
    m_fShadowScaleY = 2,
    m_TargetNearRange = 230,
    m_SpeedRun = 130,
    m_listFixedStatusImmune = { "NUSE_STUN", "NUSE_SLEEP", "NUSE_FEAR", "NUSE_CONFUSE", "NUSE_SILENCE", "NUSE_FREEZE" },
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
        { m_StateName = "USN_SKILL1", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "WINDUP", m_bSkillCutIn = false, m_StateCoolTime = 17, m_bNotUseAttackSpeedStat = true,
            m_DangerCharge = { m_fChargeTime = 2.5, m_fCancelDamageRate = 0.1, m_SuccessState = "USN_STRIKE", m_CancelState = "USN_OPEN" },
            m_listZVMEventSound = { { m_listSoundName = { "FX_DANGER" }, m_bStopSound = true } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_FIGUREHEAD", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
        { m_StateName = "USN_STRIKE", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "STRIKE",
            m_AnimEndChangeState = "USN_OPEN", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.25, m_fCameraCrashGap = 14, m_fCameraCrashTime = 0.35 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_FIGUREHEAD_STRIKE" } },
            m_listZVMEventMove = { { m_fEventTime = 0.1, m_OffsetX = 380, m_MoveTime = 0.35, m_bLandMove = true } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "RAM", m_fEventTimeMin = 0.25, m_fEventTimeMax = 0.25, m_fRangeMin = -250, m_fRangeMax = 480, m_AttackUnitCount = 10 },
            } },
        { m_StateName = "USN_OPEN", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "OPEN",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_LAID_OPEN" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_WEAK_POINT", m_BoneName = "WEAK", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
    },
}
