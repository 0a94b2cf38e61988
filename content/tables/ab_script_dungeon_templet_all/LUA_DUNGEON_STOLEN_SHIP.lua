-- An Anvil that somebody forgot to lock. Its new crew knows how to aim.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 0.8,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_ANVIL_2",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_ALL_HANDS" } }, m_AddStatData = { m_StatFactor = { NST_HP = 0.25, NST_ATK = 1.2 } } },
    -- They come again and again, as far as their side can pay for them.
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
    },
}
