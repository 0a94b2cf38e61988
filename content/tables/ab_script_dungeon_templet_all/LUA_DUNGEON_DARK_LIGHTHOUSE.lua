-- It has left its rock, and does not know friend from foe.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 0.5,
    m_BossUnitStrID = "ZVM_UNIT_DARK_PHAROS",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_DARK_PHAROS",
    -- As one of a squad it would not last.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 12, NST_ATK = 0.91 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
    },
}
