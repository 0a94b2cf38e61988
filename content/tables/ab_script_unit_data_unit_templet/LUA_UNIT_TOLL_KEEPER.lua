-- Holds the bridge. Shells from afar; up close the ground shakes, and who stands on it loses his feet.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_GREAT",
    m_UnitSizeX = 170,
    m_UnitSizeY = 300,
    m_fGageOffsetY = 340,
    m_fShadowScaleX = 1.5,
    m_fShadowScaleY = 1.5,
    m_TargetNearRange = 420,
    m_SpeedRun = 110,
    m_listFixedStatusImmune = { "NUSE_SLEEP", "NUSE_FEAR", "NUSE_CONFUSE" },
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_fRangeMin = 120 }, { m_StateName = "USN_ATTACK2", m_fRangeMax = 120 } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 450, m_fStartCool = 0.5 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 110 / 310 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.35 }, { m_fEventTime = 1.85, m_fCameraCrashGap = 16, m_fCameraCrashTime = 0.4 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_TOLL_KEEPER" }, { m_EffectName = "AB_FX_ENTRANCE_TOLL_KEEPER" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SNIPE", m_StateCoolTime = { 2.8, 3.2 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_SHELL_DARK", m_fEventTime = 0.63, m_OffsetX = 100, m_OffsetY = 180 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SMASH", m_StateCoolTime = { 1.8, 2.1 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "HAMMER", m_fEventTimeMin = 0.44, m_fEventTimeMax = 0.44, m_fRangeMin = 0, m_fRangeMax = 200, m_AttackUnitCount = 4 },
        } },
        -- He lifts the barrier, and takes his time. What the ship drops on him meanwhile breaks it off.
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_UNIT_TOLL_KEEPER_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "WINDUP", m_StateCoolTime = 33, m_bNotUseAttackSpeedStat = true,
            m_DangerCharge = { m_fChargeTime = 5.5, m_fCancelDamageRate = 0.025, m_SuccessState = "USN_STRIKE", m_CancelState = "USN_OPEN" },
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_UNSHAKEN", m_StateEndRemove = true }, { m_BuffStrID = "BUFF_IN_SIGHT", m_StateEndRemove = true } },
            m_listZVMEventSound = { { m_listSoundName = { "FX_DANGER" }, m_bStopSound = true } },
            m_listZVMEventText = { { m_fEventTime = 0.1, m_Text = "SI_BATTLE_GREAT_BLOW" } },
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.05, m_fEventTimeMax = 0.05, m_fColorR = 0.62, m_fColorG = 0.4, m_fColorB = 0.55, m_fMapColorKeepTime = 5, m_fMapColorReturnTime = 0.4 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_TOLL_KEEPER", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
        { m_StateName = "USN_STRIKE", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "STRIKE",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.2, m_fCameraCrashGap = 14, m_fCameraCrashTime = 0.35 } },
            -- What he collects makes him as good as new.
            m_listZVMEventHeal = { { m_fEventTime = 0.5, m_fHealRate = 1, m_fRangeMin = -1, m_fRangeMax = 1, m_MaxCount = 1 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_TOLL_KEEPER_STRIKE" } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "BARRIER", m_fEventTimeMin = 0.2, m_fEventTimeMax = 0.2, m_fRangeMin = -300, m_fRangeMax = 700, m_AttackUnitCount = 12 },
        } },
        { m_StateName = "USN_OPEN", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "OPEN",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_LAID_OPEN" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_WEAK_POINT", m_BoneName = "BIP01_HEAD", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
    },
}
