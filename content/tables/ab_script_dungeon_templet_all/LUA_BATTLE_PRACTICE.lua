-- A target, and all the time in the world.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 1.0,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_ANVIL_1",
    m_fBossPosZ = 0.5,
}
