-- He holds the clock in his hand. Whenever it strikes he calls his voters, and whoever has kept the ship's skill for that moment has peace until the next
-- stroke. Between two strokes every ship gets her skill ready again; one that fires as soon as she can has always just fired.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.15,
    m_BossUnitStrID = "ZVM_UNIT_NIGHT_MAYOR",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_BY_THE_CLOCK" } }, m_AddStatData = { m_StatFactor = { NST_HP = 1.1, NST_ATK = 0.82 } } },
    m_listDungeonEventTempletTeamB = {
        { m_EventID = 0, m_dungeonEventType = "SET_UNIT_STATE", m_EventActionValue = 5008, m_EventActionStrValue = "USN_CALL", m_EventCondition = "NONE",
            m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_TIME", m_fEventTimeStart = 12, m_fEventTimeGap = 60 } },
    },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
    },
}
