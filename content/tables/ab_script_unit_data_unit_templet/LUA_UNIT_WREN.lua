-- They come as a pair. Hit one, and it ducks for a moment while the other goes on shooting.
ZVMUnitTemplet = {
    m_TargetNearRange = 300,
    m_SpeedRun = 270,
    m_UnitSizeY = 200,
    m_listAttackStateData = { { m_StateName = "USN_ATTACK1" } },
    m_listSkillStateData = { { m_StateName = "USN_SKILL1", m_fRangeMax = 420 } },
    m_listHitFeedBack = { { m_bStartAnyTime = true, m_HitCount = 4, m_BuffStrID = "BUFF_DUCKED" } },

    m_dicZVMUnitState = {
        { m_StateName = "USN_RUN", m_fAnimSpeed = 270 / 210 },
        { m_StateName = "USN_ATTACK1", m_AnimName = "SHOOT_BURST", m_StateCoolTime = { 1.2, 1.4 }, m_listZVMEventAttack = {
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.16, m_fEventTimeMax = 0.16, m_fRangeMin = 0, m_fRangeMax = 350 },
            { m_DamageTempletName = "BURST", m_fEventTimeMin = 0.3, m_fEventTimeMax = 0.3, m_fRangeMin = 0, m_fRangeMax = 350 },
        } },
        -- Slingstone.
        { m_StateName = "USN_SKILL1", m_AnimName = "THROW",
            m_listZVMEventEffect = { { m_EffectName = "AB_FX_SKILL_WREN", m_fEventTime = 0.15 } },
            m_listZVMEventDamageEffect = {
            { m_DEName = "DE_STONE", m_fEventTime = 0.3, m_OffsetX = 40, m_OffsetY = 140 },
        } },
    },
}
