-- One delivery, and no way back. Shoot it before it arrives, or let the one with the shield open the door.
ZVMUnitTemplet = {
    m_UnitSizeY = 200,
    m_TargetNearRange = 50,
    m_SpeedRun = 340,
    m_fDieCompleteTime = 1,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 340 / 210 },
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "THROW", m_SuperArmorLevel = "NSAL_SKILL",
            m_listZVMEventAttack = {
                { m_DamageTempletName = "KEG", m_SoundName = "FX_EXPLOSION", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = -180, m_fRangeMax = 180, m_AttackUnitCount = 6 },
            },
            m_listZVMEventEffect = { { m_fEventTime = 0.3, m_EffectName = "AB_FX_EXPLOSION_DARK", m_ParentType = "NEPT_NUM_GAME_BATTLE_EFFECT", m_AnimName = "BASE" } },
            m_listZVMEventDie = { { m_fEventTime = 0.4 } } },
    },
}
