-- A Lantern that leads nobody home.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 1.5,
    m_BossUnitStrID = "ZVM_UNIT_RAIDER_LANTERN",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
