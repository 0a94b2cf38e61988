-- At the end of the first dive he falls sooner and strikes harder: a ship that has kept its skill breaks off his blow.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 1.0,
    m_BossUnitStrID = "ZVM_UNIT_DROWNED_DIVER",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 0.45, NST_ATK = 1.15 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
