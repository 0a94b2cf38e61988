-- It has only just settled in.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.6,
    m_BossUnitStrID = "ZVM_UNIT_GUTTER_WALL",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_NEIGHBOUR",
    -- One of its kind would not last by itself.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 8, NST_ATK = 1 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
    },
}
