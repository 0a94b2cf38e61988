-- He still lets everybody go first.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.8,
    m_BossUnitStrID = "ZVM_UNIT_HUSK",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_CELLIST",
    -- One of its kind would not last by itself.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 20, NST_ATK = 1.5 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
    },
}
