-- The last waltz, for company that comes by itself. Its crystal turns everything away until all of its candles have fallen.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 0.55,
    m_BossUnitStrID = "ZVM_UNIT_GREATER_CHANDELIER",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_PLATED" }, { m_BuffStrID = "BUFF_ON_A_CHAIN" } }, m_AddStatData = { m_StatFactor = { NST_HP = 0.9, NST_ATK = 1.3 } } },
    m_listDungeonEventTempletTeamB = {
        { m_EventID = 0, m_dungeonEventType = "SET_UNIT_STATE", m_EventActionValue = 5025, m_EventActionStrValue = "USN_GUTTER", m_EventCondition = "NONE",
            m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_TIME", m_fEventTimeStart = 22, m_fEventTimeGap = 45 } },
    },
    -- The guests dance on towards the ship while it waits.
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
    },
}
