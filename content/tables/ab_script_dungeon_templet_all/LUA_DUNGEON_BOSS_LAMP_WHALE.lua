-- Moths follow it wherever it burns.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 0.9,
    m_BossUnitStrID = "ZVM_UNIT_LAMP_WHALE",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
    },
}
