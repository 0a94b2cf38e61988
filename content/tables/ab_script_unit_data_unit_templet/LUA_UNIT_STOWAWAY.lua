-- Nobody sees it while it runs, and it runs past the shields. Those in the last row see it first, and not for long.
-- It goes for the farthest and never looks back: between two of them it would run to and fro.
ZVMUnitTemplet = {
    m_TargetNearRange = 50,
    m_SpeedRun = 310,
    m_bNoBackTarget = true,
    m_fDieCompleteTime = 1.2,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_START", m_listZVMEventEffect = { { m_EffectName = "AB_FX_ARRIVAL_DARK", m_bLandConnect = true } } },
        { m_StateName = "USN_DIE", m_listZVMEventEffect = { { m_EffectName = "AB_FX_DEATH_DARK", m_fEventTime = 0.5 } } },
        { m_StateName = "USN_RUN", m_listFixedStatusEffect = { "NUSE_CLOCKING" } },
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_StateCoolTime = { 0.9, 1.0 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "STAB", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 120 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH_UP", m_StateCoolTime = { 0.9, 1.0 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "BLEEDING_CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 120 },
        } },
    },
}
