-- One of ours, with his lamp out.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 0.2,
    m_BossUnitStrID = "ZVM_UNIT_DARK_LUCAN_UNLIT",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_UNLIT",
    -- As one of a squad it would not last.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 8.5, NST_ATK = 0.83 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
