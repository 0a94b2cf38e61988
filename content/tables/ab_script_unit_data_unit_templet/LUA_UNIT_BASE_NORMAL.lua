-- What all who walk or fly into battle share. Their own files hold only what differs: how far they reach, which of the actions below
-- they use, with which movement, and what happens in it. Times of events count from the start of the movement.
-- A movement brings its own sounds (SE_SOUND in people/ab_figure): here stand only those that a unit adds to them.

local function state(name, kind, animation, more)
    local row = {
        m_StateName = name,
        m_ZVM_UNIT_STATE_TYPE = kind,
        m_ZVM_SKILL_TYPE = "NST_INVALID",
        m_SuperArmorLevel = "NSAL_NO",
        m_AnimName = animation,
    }
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

-- A shot or a blow can be broken off by a heavy hit, a skill by none but skills, an ultimate by nothing.
local function action(name, kind, skill, armor, animation, more)
    local row = state(name, kind, animation, more)
    row.m_ZVM_SKILL_TYPE = skill
    row.m_SuperArmorLevel = armor
    row.m_AnimEndChangeState = "USN_ASTAND"
    return row
end

ZVMUnitTemplet = {
    m_UnitSizeX = 90,
    m_UnitSizeY = 230,
    m_fGageOffsetY = 260,
    m_SpeedRun = 240,
    m_SpeedJump = 700,
    m_SeeRange = 1100,
    m_SeeRangeMax = 1500,
    m_FindTargetTime = 0.5,
    m_TargetNearRange = 60,
    m_fRespawnCoolTime = 0.5,
    m_fDieCompleteTime = 1.5,
    m_DyingState = "USN_DIE",

    m_dicZVMUnitState = {
        state("USN_START", "NUST_START", "START", {
            m_AnimEndChangeState = "USN_ASTAND", m_bForceRight = true, m_bForceRightLeftDependTeam = true,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL", m_bLandConnect = true } },
        }),
        state("USN_ASTAND", "NUST_ASTAND", "ASTAND", { m_bAnimLoop = true, m_bSeeTarget = true }),
        -- The feet of a figure of ordinary size cover 240 a second. Who is faster, slower or larger sets m_fAnimSpeed, or he slides.
        state("USN_RUN", "NUST_MOVE", "RUN", { m_bAnimLoop = true, m_bRun = true, m_bSeeTarget = true }),

        state("USN_DAMAGE_A", "NUST_DAMAGE", "DAMAGE_A", { m_AnimEndChangeState = "USN_ASTAND" }),
        state("USN_DAMAGE_B", "NUST_DAMAGE", "DAMAGE_B", { m_AnimEndChangeState = "USN_ASTAND" }),
        state("USN_DAMAGE_DOWN", "NUST_DAMAGE", "DAMAGE_DOWN", { m_AnimEndChangeState = "USN_STAND_UP" }),
        state("USN_DAMAGE_AIR_UP", "NUST_DAMAGE", "DAMAGE_AIR_UP", { m_AnimEndChangeState = "USN_DAMAGE_AIR_DOWN" }),
        state("USN_DAMAGE_AIR_DOWN", "NUST_DAMAGE", "DAMAGE_AIR_DOWN", { m_AnimEndFootOnLandChangeState = "USN_STAND_UP" }),
        -- Nobody is hit while getting up: else a crowd could hold a unit on the ground for ever.
        state("USN_STAND_UP", "NUST_DAMAGE", "STAND_UP", { m_AnimEndChangeState = "USN_ASTAND", m_bInvincibleState = true }),
        -- As long as the status lasts.
        state("USN_DAMAGE_STUN", "NUST_DAMAGE", "STUN", { m_bAnimLoop = true, m_bStunState = true }),
        state("USN_DAMAGE_SLEEP", "NUST_DAMAGE", "SLEEP", { m_bAnimLoop = true, m_bSleepState = true }),
        state("USN_DAMAGE_FREEZE", "NUST_DAMAGE", "FREEZE", { m_bAnimLoop = true, m_StatusEffectType = "NUSE_FREEZE" }),
        state("USN_DAMAGE_FEAR", "NUST_MOVE", "RUN", { m_bAnimLoop = true, m_bRun = true, m_bNoAI = true, m_StatusEffectType = "NUSE_FEAR" }),
        state("USN_DAMAGE_FEAR_NOMOVE", "NUST_DAMAGE", "FEAR", { m_bAnimLoop = true, m_StatusEffectType = "NUSE_FEAR" }),
        state("USN_DIE", "NUST_DIE", "DIE", {
            m_bShowGage = false, m_bForceNoTargeted = true,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH", m_fEventTime = 0.6 } },
            m_listZVMEventDissolve = { { m_bAnimTime = false, m_fEventTime = 0.8, m_fDissolve = 1, m_fTrackTime = 0.6 } },
        }),

        action("USN_ATTACK1", "NUST_ATTACK", "NST_ATTACK", "NSAL_NO", "ATTACK", { m_StateCoolTime = { 1.1, 1.3 } }),
        action("USN_ATTACK2", "NUST_ATTACK", "NST_ATTACK", "NSAL_NO", "ATTACK2", { m_StateCoolTime = { 1.1, 1.3 } }),
        action("USN_SKILL1", "NUST_SKILL", "NST_SKILL", "NSAL_SKILL", "SKILL", { m_bSkillCutIn = true, m_StateCoolTime = 12 }),
        action("USN_HYPER", "NUST_SKILL", "NST_HYPER", "NSAL_HYPER", "HYPER", {
            m_StateCoolTime = 30,
            -- The camera leans in, if the unit is in sight.
            m_listZVMEventCameraMove = { { m_fEventTimeMin = 0.1, m_fEventTimeMax = 1.6, m_fPosXOffset = 140, m_fPosYOffset = -1, m_fZoom = -70, m_fMoveTrackingTime = 0.8, m_fZoomTrackingTime = 0.6, m_fCameraRadius = 900 } },
            -- The street goes dark for as long as it takes.
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.1, m_fEventTimeMax = 0.1, m_fColorR = 0.35, m_fColorG = 0.35, m_fColorB = 0.45, m_fMapColorKeepTime = 1.2, m_fMapColorReturnTime = 0.5 } },
        }),
    },
}
