-- For trying things out: a ship that can be sunk, and little else.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 1.0,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_LANTERN_1",
    m_fBossPosZ = 0.5,
    -- They come again and again, as far as their side can pay for them.
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
    },
}
