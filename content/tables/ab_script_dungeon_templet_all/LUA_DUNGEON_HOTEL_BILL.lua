-- One more than was announced. He has come to collect from room 404, too.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.7,
    m_BossUnitStrID = "ZVM_UNIT_STOWAWAY",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_LAST_GUEST",
    -- One of its kind would not last by itself.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 18, NST_ATK = 1.2 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
    },
}
