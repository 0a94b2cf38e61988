-- An Anvil whose crew has found the powder room.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 1.5,
    m_BossUnitStrID = "ZVM_UNIT_RAIDER_ANVIL",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
    },
}
