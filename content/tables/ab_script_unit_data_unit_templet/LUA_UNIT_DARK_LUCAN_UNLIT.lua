-- Three candles go out, and he has been standing there all along.
-- The entrance has the same frame as those of LUA_UNIT_BASE_GREAT. It stands here again because all else comes from the own unit.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_LUCAN_UNLIT",
    m_listSkillStateData = { { m_StateName = "USN_GATHER", m_fRangeMax = 400, m_fStartCool = 0.7 } },

    m_dicZVMUnitState = {
        -- He is gone from the melee, and stands in the middle of the bridge, out of reach of the ship's guns. Only her skill gets there in time.
        { m_StateName = "USN_GATHER", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "WINDUP", m_AnimEndChangeState = "USN_ASTAND", m_StateCoolTime = 33, m_bNotUseAttackSpeedStat = true,
            m_DangerCharge = { m_fChargeTime = 6, m_fCancelDamageRate = 0.03, m_SuccessState = "USN_STRIKE", m_CancelState = "USN_OPEN" },
            m_listZVMEventMove = { { m_fMapPosFactor = 0.5, m_MoveTime = 0.25, m_bLandMove = true } },
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_UNSHAKEN", m_StateEndRemove = true }, { m_BuffStrID = "BUFF_IN_SIGHT", m_StateEndRemove = true } },
            m_listZVMEventSound = { { m_listSoundName = { "FX_DANGER" }, m_bStopSound = true } },
            m_listZVMEventText = { { m_fEventTime = 0.1, m_Text = "SI_BATTLE_GREAT_BLOW" } },
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.05, m_fEventTimeMax = 0.05, m_fColorR = 0.35, m_fColorG = 0.3, m_fColorB = 0.55, m_fMapColorKeepTime = 5.5, m_fMapColorReturnTime = 0.4 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_DARK_LUCAN_UNLIT", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
        { m_StateName = "USN_STRIKE", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "STRIKE",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true,
            -- What goes out there burns on in it.
            m_listZVMEventHeal = { { m_fEventTime = 0.5, m_fHealRate = 1, m_fRangeMin = -1, m_fRangeMax = 1, m_MaxCount = 1 } },
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.2, m_fCameraCrashGap = 14, m_fCameraCrashTime = 0.35 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_DARK_LUCAN_UNLIT_STRIKE" } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "LAST_LIGHT", m_fEventTimeMin = 0.2, m_fEventTimeMax = 0.2, m_fRangeMin = -1000, m_fRangeMax = 1000, m_AttackUnitCount = 12 },
        } },
        { m_StateName = "USN_OPEN", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "OPEN",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_LAID_OPEN" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_WEAK_POINT", m_BoneName = "BIP01_HEAD", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
        { m_StateName = "USN_START_BOSS", m_ZVM_UNIT_STATE_TYPE = "NUST_START", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER",
            m_AnimName = "START_BOSS", m_AnimEndChangeState = "USN_ASTAND", m_bForceRight = true, m_bForceRightLeftDependTeam = true,
            m_listZVMEventSound = { { m_fEventTime = 0.05, m_listSoundName = { "FX_BOSS_WARNING" }, m_fFocusRange = 0 } },
            m_listZVMEventCameraMove = {
                { m_fEventTimeMin = 0.1, m_fEventTimeMax = 1.4, m_fPosXOffset = 250, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.9 },
                { m_fEventTimeMin = 1.4, m_fEventTimeMax = 3, m_fPosXOffset = 180, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.9, m_fZoom = -50, m_fZoomTrackingTime = 0.6 },
                { m_fEventTimeMin = 3, m_fEventTimeMax = 3.55, m_fPosXOffset = 2400, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.7, m_fZoom = 0, m_fZoomTrackingTime = 0.4 },
            },
            m_listZVMEventCameraCrash = { { m_fEventTime = 2.45, m_fCameraCrashGap = 10, m_fCameraCrashTime = 0.4 } },
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fColorR = 0.45, m_fColorG = 0.35, m_fColorB = 0.6, m_fMapColorKeepTime = 2.4, m_fMapColorReturnTime = 0.5 } },
            m_listZVMEventEffect = {
                { m_EffectName = "AB_FX_UI_BOSS_DARK_LUCAN_UNLIT", m_ParentType = "NEPT_NUF_BEFORE_HUD_EFFECT", m_bFixedPos = true, m_bForceRight = true, m_bUseZScale = false, m_bOncePerBattle = true },
                { m_EffectName = "AB_FX_ENTRANCE_DARK_LUCAN_UNLIT" },
            } },
    },
}
