-- Fences with a bread fork. Quick feet, and a great many thrusts in a row.
ZVMUnitTemplet = {
    m_TargetNearRange = 70,
    m_SpeedRun = 270,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1", m_Ratio = 2 }, { m_StateName = "USN_ATTACK2" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 110 } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_ATTACK1", m_AnimName = "THRUST", m_StateCoolTime = { 0.75, 0.85 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "STAB", m_bHitAir = false, m_fEventTimeMin = 0.26, m_fEventTimeMax = 0.26, m_fRangeMin = 0, m_fRangeMax = 145 },
        } },
        { m_StateName = "USN_ATTACK2", m_AnimName = "SLASH", m_listZVMEventAttack = {
            { m_DamageTempletName = "CUT", m_bHitAir = false, m_fEventTimeMin = 0.28, m_fEventTimeMax = 0.28, m_fRangeMin = 0, m_fRangeMax = 145 },
        } },
        -- Baker's Dozen: twelve, and one on the house.
        { m_StateName = "USN_SKILL1", m_AnimName = "FLURRY",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_EMMER", m_fEventTime = 0.15 } },
            m_listZVMEventAttack = (function()
                local thrusts = {}
                for i = 1, 13 do
                    local isLast = i == 13
                    local time = isLast and 1.55 or 0.1 + i * 0.1
                    thrusts[i] = {
                        m_DamageTempletName = isLast and "ON_THE_HOUSE" or "QUICK_THRUST", m_bHitAir = false, m_SoundName = i % 3 == 1 and "FX_SLASH" or "",
                        m_fEventTimeMin = time, m_fEventTimeMax = time, m_fRangeMin = 0, m_fRangeMax = 170, m_AttackUnitCount = 2,
                    }
                end
                return thrusts
            end)() },
    },
}
