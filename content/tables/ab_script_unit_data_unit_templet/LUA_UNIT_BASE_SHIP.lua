-- What all ships share: they hover at their side's end of the lane, shoot at whatever comes near, and do what their crew orders.

local function state(name, kind, skill, animation, more)
    local row = {
        m_StateName = name,
        m_ZVM_UNIT_STATE_TYPE = kind,
        m_ZVM_SKILL_TYPE = skill,
        m_SuperArmorLevel = "NSAL_SUPER",
        m_AnimName = animation,
    }
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

-- Each ship's file gives the cooldown that its skill has in LUA_SHIP_SKILL_TEMPLET.
local function order(name)
    return state(name, "NUST_SKILL", "NST_SHIP_ACTIVE", "SKILL", { m_AnimEndChangeState = "USN_ASTAND", m_bSkillCutIn = true })
end

ZVMUnitTemplet = {
    m_UnitSizeX = 360,
    m_UnitSizeY = 320,
    m_fGageOffsetY = 420,
    m_ZVC_TEAM_COLOR_TYPE = "NTCT_SIMPLE",
    m_fShadowScaleX = 2.8,
    m_fShadowScaleY = 1.6,
    m_bNoMove = true,
    m_bNoRun = true,
    m_bNoDamageState = true,
    m_bNoDamageStopTime = true,
    m_SeeRange = 620,
    m_SeeRangeMax = 700,
    m_FindTargetTime = 0.5,
    m_TargetNearRange = 480,
    m_fDieCompleteTime = 2.5,
    m_DyingState = "USN_DIE",
    m_listFixedStatusImmune = { "NUSE_STUN", "NUSE_SLEEP", "NUSE_FEAR", "NUSE_CONFUSE", "NUSE_FREEZE" },
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        state("USN_START", "NUST_START", "NST_INVALID", "START", { m_AnimEndChangeState = "USN_ASTAND" }),
        state("USN_ASTAND", "NUST_ASTAND", "NST_INVALID", "ASTAND", { m_bAnimLoop = true }),
        state("USN_DIE", "NUST_DIE", "NST_INVALID", "DIE", {
            m_bShowGage = false,
            -- It decides the battle, so the player sees it wherever he has just been looking.
            m_listZVMEventCameraMove = {
                { m_fEventTimeMin = 0, m_fEventTimeMax = 2.4, m_fPosXOffset = 160, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.7, m_fZoom = -60, m_fZoomTrackingTime = 0.4 },
            },
            m_listZVMEventCameraCrash = {
                { m_fEventTime = 0.1, m_fCameraCrashGap = 10, m_fCameraCrashTime = 0.5 },
                { m_fEventTime = 1.2, m_fCameraCrashGap = 20, m_fCameraCrashTime = 0.7 },
            },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_GREAT", m_fEventTime = 0.1 } },
            m_listZVMEventSound = { { m_fEventTime = 0.1, m_listSoundName = { "FX_SHIP_DEATH" }, m_fFocusRange = 0 } },
        }),
        state("USN_ATTACK1", "NUST_ATTACK", "NST_ATTACK", "ATTACK", {
            m_AnimEndChangeState = "USN_ASTAND",
            m_StateCoolTime = { 2.4, 2.8 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SHIP", m_fEventTime = 0.22, m_BoneName = "HAND_R", m_OffsetX = 40 } },
            m_listZVMEventAttack = {
                { m_DamageTempletName = "SHIP_GUN", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.24, m_fEventTimeMax = 0.24, m_fRangeMin = 0, m_fRangeMax = 520 },
            },
        }),
        order "USN_SKILL1",
        order "USN_SKILL2",
    },
}
