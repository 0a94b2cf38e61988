-- He knows where everything is, and who has had it too long.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.7,
    m_BossUnitStrID = "ZVM_UNIT_COLLECTOR",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_REGISTRAR",
    -- One of its kind would not last by itself.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 16, NST_ATK = 0.9 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
    },
}
