-- The last waltz. Its guests have not noticed that it is one.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 0.7,
    m_BossUnitStrID = "ZVM_UNIT_CHANDELIER",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
    },
}
