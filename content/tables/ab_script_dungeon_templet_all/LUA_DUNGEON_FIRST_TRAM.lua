-- He holds the clock in his hand.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.6,
    m_BossUnitStrID = "ZVM_UNIT_NIGHT_MAYOR",
    m_fBossPosZ = 0.5,
    -- The first squad can just do it, if it has kept up.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 0.9, NST_ATK = 0.78 } } },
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
