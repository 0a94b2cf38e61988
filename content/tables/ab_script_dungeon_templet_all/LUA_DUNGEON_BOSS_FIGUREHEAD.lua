-- She and what is left of her crew.
ZVMDungeonTemplet = {
    m_fStartCost = 3,
    m_fCostSpeedRateB = 0.9,
    m_BossUnitStrID = "ZVM_UNIT_FIGUREHEAD",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
    },
}
