-- Our own people play the other side.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.8,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_SWIFT_2",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_PIKE" },
        { m_UnitStrID = "ZVM_UNIT_BRAM" },
        { m_UnitStrID = "ZVM_UNIT_WREN" },
        { m_UnitStrID = "ZVM_UNIT_TOBIN" },
        { m_UnitStrID = "ZVM_UNIT_KITE" },
        { m_UnitStrID = "ZVM_UNIT_COLM" },
    },
}
