-- He governs after dark. At three quarters of his strength he calls his voters, at one quarter he stops being polite. Between the two a
-- ship gets her skill ready again.

-- He steps back out of reach of everybody, raises his sabre, and takes his time. What the ship drops on him meanwhile breaks it off, and nobody comes.
local function call(state, answer)
    return { m_StateName = state, m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "WINDUP",
        m_bNotUseAttackSpeedStat = true, m_DangerCharge = { m_fChargeTime = 6, m_fCancelDamageRate = 0.025, m_SuccessState = answer, m_CancelState = "USN_OPEN" },
        m_listZVMEventMove = { { m_fMapPosFactor = 0.5, m_MoveTime = 0.25, m_bLandMove = true } },
        m_listZVMEventBuff = { { m_BuffStrID = "BUFF_UNSHAKEN", m_StateEndRemove = true }, { m_BuffStrID = "BUFF_IN_SIGHT", m_StateEndRemove = true } },
        m_listZVMEventSound = { { m_listSoundName = { "FX_DANGER" }, m_bStopSound = true } },
        m_listZVMEventText = { { m_fEventTime = 0.1, m_Text = "SI_BATTLE_MAYOR_CALLS" } },
        m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.05, m_fEventTimeMax = 0.05, m_fColorR = 0.5, m_fColorG = 0.35, m_fColorB = 0.6, m_fMapColorKeepTime = 5.5, m_fMapColorReturnTime = 0.4 } },
        m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NIGHT_MAYOR_CALL", m_bStateEndStop = true, m_bStateEndStopForce = true } } }
end

local function come(state, voters, buffs)
    local row = { m_StateName = state, m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER",
        m_AnimName = "CAST", m_AnimEndChangeState = "USN_ASTAND", m_bInvincibleState = true, m_listZVMEventBuff = buffs,
        -- Votes are what he lives on.
        m_listZVMEventHeal = { { m_fEventTime = 0.5, m_fHealRate = 0.25, m_fRangeMin = -1, m_fRangeMax = 1, m_MaxCount = 1 } },
        m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NIGHT_MAYOR_RAGE", m_fEventTime = 0.2 } }, m_listZVMEventRespawn = {} }
    for n, voter in ipairs(voters) do
        row.m_listZVMEventRespawn[n] = { m_fEventTime = 0.3 + 0.1 * n, m_UnitStrID = "ZVM_UNIT_" .. voter, m_fOffsetX = 90 + 30 * n, m_MaxCount = 1 }
    end
    return row
end

ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_GREAT",
    m_UnitSizeX = 170,
    m_UnitSizeY = 320,
    m_fGageOffsetY = 360,
    m_fShadowScaleX = 1.7,
    m_fShadowScaleY = 1.7,
    m_TargetNearRange = 90,
    m_SeeRange = 900,
    m_SpeedRun = 130,
    m_listFixedStatusImmune = { "NUSE_STUN", "NUSE_SLEEP", "NUSE_FEAR", "NUSE_CONFUSE", "NUSE_SILENCE" },
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 500, m_fStartCool = 0.5 } },
    m_listHyperSkillStateData = { { m_StateName = "USN_HYPER", m_fRangeMax = 500, m_PhaseOver = 2, m_fStartCool = 0 } },
    m_listPhaseChangeData = {
        { m_TargetPhase = 1, m_fChangeConditionHPRate = 0.75, m_ChangeStateName = "USN_CALL", m_Condition = { m_IgnoreBuffStrID = "BUFF_BY_THE_CLOCK" } },
        { m_TargetPhase = 2, m_fChangeConditionHPRate = 0.25, m_ChangeStateName = "USN_UNMASK", m_Condition = { m_IgnoreBuffStrID = "BUFF_BY_THE_CLOCK" } },
    },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 130 / 330 },
        { m_StateName = "USN_START_BOSS",
            m_listZVMEventCameraCrash = { { m_fEventTime = 1.45 } },
            m_listZVMEventFadeWorld = { { m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fColorR = 0.6, m_fColorG = 0.55, m_fColorB = 0.7, m_fMapColorKeepTime = 2, m_fMapColorReturnTime = 0.5 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_UI_BOSS_NIGHT_MAYOR" }, { m_EffectName = "AB_FX_ENTRANCE_NIGHT_MAYOR" } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SLASH", m_StateCoolTime = { 1.4, 1.6 },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 220, m_AttackUnitCount = 3 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "THRUST", m_StateCoolTime = { 1.4, 1.6 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "RUN_OVER", m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 260, m_AttackUnitCount = 2 },
        } },
        -- A decree, read out to everybody in front of him.
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_UNIT_NIGHT_MAYOR_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_StateCoolTime = 14,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_NIGHT_MAYOR", m_fEventTime = 0.06 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "DECREE", m_fEventTimeMin = 0.86, m_fEventTimeMax = 0.86, m_fRangeMin = 0, m_fRangeMax = 600, m_AttackUnitCount = 10 },
        } },
        { m_StateName = "USN_HYPER", m_SkillCutInName = "SI_UNIT_NIGHT_MAYOR_HYPER", m_ZVM_SKILL_TYPE = "NST_INVALID", m_StateCoolTime = 22,
            m_listZVMEventHyperSkillCutIn = { { m_CutInEffectName = "AB_FX_SKILL_CUTIN_ZVM_UNIT_NIGHT_MAYOR", m_BGEffectName = "AB_FX_SKILL_CUTIN_COMMON_A" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_HYPER_NIGHT_MAYOR", m_fEventTime = 0.3 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "LIGHTS_OUT", m_fEventTimeMin = 1.4, m_fEventTimeMax = 1.4, m_fRangeMin = -500, m_fRangeMax = 600, m_AttackUnitCount = 12 },
        } },
        call("USN_CALL", "USN_VOTERS"),
        call("USN_UNMASK", "USN_LAST_VOTERS"),
        come("USN_VOTERS", { "HUSK", "HUSK", "HUSK", "HUSK", "HUSK", "HUSK", "HUSK" }),
        come("USN_LAST_VOTERS", { "HUSK", "HUSK", "HUSK", "HUSK", "STOWAWAY", "STOWAWAY", "COLLECTOR" }, { { m_fEventTime = 0.4, m_BuffStrID = "BUFF_UNMASKED" } }),
        { m_StateName = "USN_OPEN", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "OPEN",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true },
    },
}
