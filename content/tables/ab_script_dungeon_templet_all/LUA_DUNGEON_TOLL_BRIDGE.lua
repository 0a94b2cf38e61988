-- The keeper of the bridge, and whoever owes him a favour.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.9,
    m_BossUnitStrID = "ZVM_UNIT_TOLL_KEEPER",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 1.6, NST_ATK = 1 } } },
    -- They come again and again, as far as their side can pay for them.
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
    },
}
