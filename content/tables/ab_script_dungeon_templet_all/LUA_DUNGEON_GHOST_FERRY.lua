-- A ship without a crew, and all that flies around it.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 1.0,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_VEIL_2",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
