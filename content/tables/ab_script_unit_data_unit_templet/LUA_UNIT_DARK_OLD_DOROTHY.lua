-- She sends three shells ahead and comes out of their smoke, to see whether anybody is still there.
-- The entrance has the same frame as those of LUA_UNIT_BASE_GREAT. It stands here again because all else comes from the own unit.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_OLD_DOROTHY",

    m_dicZVMUnitState = {
        { m_StateName = "USN_START_BOSS", m_ZVM_UNIT_STATE_TYPE = "NUST_START", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER",
            m_AnimName = "START_BOSS", m_AnimEndChangeState = "USN_ASTAND", m_bForceRight = true, m_bForceRightLeftDependTeam = true,
            m_listZVMEventSound = { { m_fEventTime = 0.05, m_listSoundName = { "FX_BOSS_WARNING" }, m_fFocusRange = 0 } },
            m_listZVMEventCameraMove = {
                { m_fEventTimeMin = 0.1, m_fEventTimeMax = 1.4, m_fPosXOffset = 250, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.9 },
                { m_fEventTimeMin = 1.4, m_fEventTimeMax = 3, m_fPosXOffset = 180, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.9, m_fZoom = -50, m_fZoomTrackingTime = 0.6 },
                { m_fEventTimeMin = 3, m_fEventTimeMax = 3.55, m_fPosXOffset = 2400, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.7, m_fZoom = 0, m_fZoomTrackingTime = 0.4 },
            },
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.7, m_fCameraCrashGap = 10, m_fCameraCrashTime = 0.4 }, { m_fEventTime = 1.05, m_fCameraCrashGap = 12, m_fCameraCrashTime = 0.4 }, { m_fEventTime = 1.4, m_fCameraCrashGap = 16, m_fCameraCrashTime = 0.4 }, { m_fEventTime = 2.2, m_fCameraCrashGap = 14, m_fCameraCrashTime = 0.4 } },
            m_listZVMEventEffect = {
                { m_EffectName = "AB_FX_UI_BOSS_DARK_OLD_DOROTHY", m_ParentType = "NEPT_NUF_BEFORE_HUD_EFFECT", m_bFixedPos = true, m_bForceRight = true, m_bUseZScale = false, m_bOncePerBattle = true },
                { m_EffectName = "AB_FX_ENTRANCE_DARK_OLD_DOROTHY" },
            } },
    },
}
