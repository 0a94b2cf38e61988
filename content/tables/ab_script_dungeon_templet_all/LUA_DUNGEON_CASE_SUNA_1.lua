-- It looks up before it shoots.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.6,
    m_BossUnitStrID = "ZVM_UNIT_COLLECTOR",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_WAVER",
    -- One of its kind would not last by itself.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 9, NST_ATK = 0.6 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
    },
}
