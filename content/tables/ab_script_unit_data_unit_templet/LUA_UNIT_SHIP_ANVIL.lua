-- Heavy plates and one very large gun.

-- As the opponent of a practice it sends out targets on request. Not as a skill: those break off while its side does not fight.
local function target(state, unit)
    return { m_StateName = state, m_ZVM_UNIT_STATE_TYPE = "NUST_START", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "SKILL", m_AnimEndChangeState = "USN_ASTAND",
        m_listZVMEventRespawn = { { m_fEventTime = 0.2, m_UnitStrID = unit, m_fOffsetX = 420, m_MaxCount = 2 } } }
end

ZVMUnitTemplet = {
    m_UnitSizeX = 440,
    m_listStaticBuffData = { { m_BuffStrID = "BUFF_THICK_WALLS", m_Condition = { m_SkillStrID = "SHIP_SKILL_SHIP_ANVIL_2" } } },
    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_StateCoolTime = { 3.4, 3.8 },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHOT_SHIP", m_fEventTime = 0.22, m_BoneName = "HAND_R", m_OffsetX = 40, m_fScaleFactor = 1.3 } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "SHIP_CANNON", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.24, m_fEventTimeMax = 0.24, m_fRangeMin = 0, m_fRangeMax = 560, m_AttackUnitCount = 3 },
        } },
        -- Falling Crane.
        { m_StateName = "USN_SKILL1", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_ANVIL_1_NAME", m_StateCoolTime = 30, m_listZVMEventDamageEffect = { { m_DEName = "DE_FALLING_CRANE", m_fEventTime = 0.64, m_bShipSkillPos = true } } },
        -- Hold the Pier.
        { m_StateName = "USN_SKILL2", m_SkillCutInName = "SI_SHIP_SKILL_SHIP_ANVIL_3_NAME", m_StateCoolTime = 50,
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SHIP_HOLD_THE_PIER", m_fEventTime = 0.2, m_bLandConnect = true } },
            m_listZVMEventBuff = { { m_fEventTime = 0.3, m_BuffStrID = "BUFF_HOLD_THE_PIER" } } },
        -- Her great gun, where a battle calls for it. It takes long to lay, and nothing keeps it from firing; while it cools down its port stands open.
        { m_StateName = "USN_LAY", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "ASTAND", m_bAnimLoop = true,
            m_DangerCharge = { m_fChargeTime = 5, m_SuccessState = "USN_FIRE", m_CancelState = "USN_ASTAND" },
            m_listZVMEventSound = { { m_listSoundName = { "FX_DANGER" }, m_bStopSound = true } },
            m_listZVMEventText = { { m_bAnimTime = false, m_fEventTime = 0.1, m_Text = "SI_BATTLE_GREAT_GUN" } },
            m_listZVMEventCameraMove = { { m_fEventTimeMin = 0.1, m_fEventTimeMax = 2, m_fPosXOffset = 420, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.8 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_SHIP_ANVIL", m_bLandConnect = true, m_bStateEndStop = true, m_bStateEndStopForce = true } } },
        { m_StateName = "USN_FIRE", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "SKILL", m_AnimEndChangeState = "USN_ASTAND",
            m_listZVMEventCameraCrash = { { m_fEventTime = 0.3, m_fCameraCrashGap = 20, m_fCameraCrashTime = 0.5 } },
            m_listZVMEventText = { { m_fEventTime = 0.6, m_Text = "SI_BATTLE_PORT_OPEN" } },
            -- Over to where everybody is to be set down. Whoever drags a card by then keeps the place that he has chosen.
            m_listZVMEventCameraMove = { { m_fEventTimeMin = 0.4, m_fEventTimeMax = 1, m_fPosXOffset = 420, m_fPosYOffset = -1, m_fMoveTrackingTime = 0.6 } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_SHIP_ANVIL_STRIKE", m_fEventTime = 0.22, m_bLandConnect = true } },
            m_listZVMEventBuff = { { m_fEventTime = 0.5, m_BuffStrID = "BUFF_LAID_BARE" } },
            m_listZVMEventAttack = {
            { m_DamageTempletName = "GREAT_GUN", m_SoundName = "FX_SHOT_HEAVY", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 2300, m_AttackUnitCount = 20 },
        } },
        target("USN_RESPAWN_LAND", "ZVM_UNIT_HUSK"),
        target("USN_RESPAWN_AIR", "ZVM_UNIT_CROW"),
    },
}
