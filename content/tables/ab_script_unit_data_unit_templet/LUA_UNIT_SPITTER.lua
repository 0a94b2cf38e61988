-- What it spits goes on burning. Left alone in the second row it wears down any wall.
ZVMUnitTemplet = {
    m_TargetNearRange = 360,
    m_SpeedRun = 200,
    m_fDieCompleteTime = 1.2,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 200 / 240 },
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "CAST", m_StateCoolTime = { 1.8, 2.1 }, m_listZVMEventDamageEffect = {
            { m_DEName = "DE_ACID", m_fEventTime = 0.4, m_OffsetX = 50, m_OffsetY = 150 },
        } },
    },
}
