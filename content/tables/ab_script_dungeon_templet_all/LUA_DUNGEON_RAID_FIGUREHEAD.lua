-- Her crew comes aboard in waves.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 0.6,
    m_BossUnitStrID = "ZVM_UNIT_GREATER_FIGUREHEAD",
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 8 } } },
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
    },
}
