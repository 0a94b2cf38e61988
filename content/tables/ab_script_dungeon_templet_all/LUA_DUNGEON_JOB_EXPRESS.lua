-- The competition. It delivers, too, and it never stops for a signature.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.7,
    m_BossUnitStrID = "ZVM_UNIT_PALLBEARER",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_COURIER",
    -- One of its kind would not last by itself.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 5, NST_ATK = 0.8 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
