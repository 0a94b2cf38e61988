-- An Anvil that somebody forgot to lock, with heavy plates and one great gun. Its port stands open for a while after each shot: whoever has saved
-- until then gets at her, and whoever has not stands in front of it.
ZVMDungeonTemplet = {
    -- Close to her, if somebody thinks of it.
    m_bRespawnFreePos = true,
    m_fStartCost = 5,
    m_fCostSpeedRateB = 0.25,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_ANVIL_2",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_PLATED" } }, m_AddStatData = { m_StatFactor = { NST_HP = 1.25, NST_ATK = 1.2 } } },
    m_listDungeonEventTempletTeamB = {
        { m_EventID = 0, m_dungeonEventType = "SET_UNIT_STATE", m_EventActionValue = 22022, m_EventActionStrValue = "USN_LAY", m_EventCondition = "NONE",
            m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_TIME", m_fEventTimeStart = 18, m_fEventTimeGap = 40 } },
    },
    -- They come again and again, as far as their side can pay for them.
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
    },
}
