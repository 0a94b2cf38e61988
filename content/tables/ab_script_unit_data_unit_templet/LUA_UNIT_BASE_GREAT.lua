-- What the great foes share. Nothing throws them back, and the battle waits for them: before it begins, the camera goes over to the
-- enemy's end, where they make an entrance (START_BOSS) of their own. Their files say what happens in it: lists lie over those here
-- row by row, so the sign with the name comes first, and the first tremor only says when.
-- The sign across the screen.
local function warning(sign)
    sign.m_EffectName, sign.m_ParentType = "AB_FX_UI_WARNING", "NEPT_NUF_BEFORE_HUD_EFFECT"
    sign.m_bFixedPos, sign.m_bForceRight, sign.m_bUseZScale = true, true, false
    return sign
end

local siren = { { m_fEventTime = 0.05, m_listSoundName = { "FX_BOSS_WARNING" }, m_fFocusRange = 0 } }

ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_NORMAL",
    m_fDamageBackFactor = 0,
    m_fDamageUpFactor = 0,
    m_bNoDamageState = true,
    m_fDieCompleteTime = 2.5,

    m_dicZVMUnitState = {
        -- Anywhere else than at the beginning of a battle of their own.
        { m_StateName = "USN_START", m_listZVMEventSound = siren,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_fScaleFactor = 2 }, warning {} } },
        -- Play begins 3.7 seconds after its first frame, and by then the player has to be back at his ship.
        { m_StateName = "USN_START_BOSS", m_ZVM_UNIT_STATE_TYPE = "NUST_START", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER",
            m_AnimName = "START_BOSS", m_AnimEndChangeState = "USN_ASTAND", m_bForceRight = true, m_bForceRightLeftDependTeam = true,
            m_listZVMEventSound = siren,
            m_listZVMEventEffect = { warning { m_bOncePerBattle = true } },
            m_listZVMEventCameraCrash = { { m_fCameraCrashGap = 16, m_fCameraCrashTime = 0.4 } },
            m_listZVMEventCameraMove = {
                { m_fEventTimeMin = 0.1, m_fEventTimeMax = 1.4, m_fPosXOffset = 250, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.9 },
                { m_fEventTimeMin = 1.4, m_fEventTimeMax = 3, m_fPosXOffset = 180, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.9, m_fZoom = -50, m_fZoomTrackingTime = 0.6 },
                { m_fEventTimeMin = 3, m_fEventTimeMax = 3.55, m_fPosXOffset = 2400, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.7, m_fZoom = 0, m_fZoomTrackingTime = 0.4 },
            } },
        -- The world holds its breath, and the camera comes over for the fall.
        { m_StateName = "USN_DIE",
            m_listZVMEventStopTime = { { m_fEventTime = 0.05, m_StopTimeIndex = "NSTI_SKILL", m_fStopTime = 0.35 } },
            m_listZVMEventCameraMove = {
                { m_fEventTimeMin = 0, m_fEventTimeMax = 2.4, m_fPosXOffset = 160, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.7, m_fZoom = -90, m_fZoomTrackingTime = 0.4 },
            },
            m_listZVMEventCameraCrash = {
                { m_fEventTime = 0.1, m_fCameraCrashGap = 12, m_fCameraCrashTime = 0.5 },
                { m_fEventTime = 1.2, m_fCameraCrashGap = 24, m_fCameraCrashTime = 0.7 },
            },
            m_listZVMEventFadeWorld = {
                { m_fEventTimeMin = 0.02, m_fEventTimeMax = 0.02, m_fColorR = 0.4, m_fColorG = 0.35, m_fColorB = 0.45, m_fMapColorKeepTime = 1, m_fMapColorReturnTime = 0.4 },
            },
            m_listZVMEventSound = { { m_fEventTime = 0.1, m_listSoundName = { "FX_SHIP_DEATH" }, m_fFocusRange = 0 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_GREAT", m_fEventTime = 0.1, m_fScaleFactor = 1.4 } } },
    },
}
