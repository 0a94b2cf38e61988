-- It has eaten a lighthouse. Too much for any one company.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 0.6,
    m_BossUnitStrID = "ZVM_UNIT_GREATER_LAMP_WHALE",
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 12 } } },
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
    },
}
