-- What the bosses of raids, hunts, dives and guilds share besides being great. They wind up for a heavy blow. Enough damage meanwhile
-- breaks it off; broken or not, the weak point then lies open for four seconds. Their files say how each of them strikes. Battles in which
-- a ship's skill is not enough have another form of them, GREATER, which doesn't ask for it.
ZVMUnitTemplet = {
    BASE_UNIT_STR_ID = "ZVM_UNIT_BASE_GREAT",
    m_listFixedStatusImmune = { "NUSE_STUN", "NUSE_SLEEP", "NUSE_FEAR", "NUSE_CONFUSE", "NUSE_SILENCE", "NUSE_FREEZE" },

    m_dicZVMUnitState = {
        { m_StateName = "USN_SKILL1", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "WINDUP", m_bSkillCutIn = false, m_StateCoolTime = 32, m_bNotUseAttackSpeedStat = true,
            m_DangerCharge = { m_fChargeTime = 5.5, m_fCancelDamageRate = 0.03, m_SuccessState = "USN_STRIKE", m_CancelState = "USN_OPEN" },
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_UNSHAKEN", m_StateEndRemove = true }, { m_BuffStrID = "BUFF_IN_SIGHT", m_StateEndRemove = true } },
            m_listZVMEventSound = { { m_listSoundName = { "FX_DANGER" }, m_bStopSound = true } },
            m_listZVMEventText = { { m_fEventTime = 0.1, m_Text = "SI_BATTLE_GREAT_BLOW" } },
            m_listZVMEventEffect = { { m_bStateEndStop = true, m_bStateEndStopForce = true } } },
        { m_StateName = "USN_STRIKE", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "STRIKE",
            m_AnimEndChangeState = "USN_OPEN", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventCameraCrash = { { m_fCameraCrashGap = 14, m_fCameraCrashTime = 0.35 } } },
        { m_StateName = "USN_OPEN", m_ZVM_UNIT_STATE_TYPE = "NUST_SKILL", m_ZVM_SKILL_TYPE = "NST_INVALID", m_SuperArmorLevel = "NSAL_SUPER", m_AnimName = "OPEN",
            m_AnimEndChangeState = "USN_ASTAND", m_bNotUseAttackSpeedStat = true,
            m_listZVMEventBuff = { { m_BuffStrID = "BUFF_LAID_OPEN" } },
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_WEAK_POINT", m_BoneName = "WEAK", m_bStateEndStop = true, m_bStateEndStopForce = true } } },
    },
}
