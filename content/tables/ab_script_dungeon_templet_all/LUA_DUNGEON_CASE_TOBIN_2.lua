-- She was never fast, and her new crew does not know about the pump.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.8,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_ANVIL_2",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_OLD_BOAT",
    -- Half of her is rust.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 0.6 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
    },
}
