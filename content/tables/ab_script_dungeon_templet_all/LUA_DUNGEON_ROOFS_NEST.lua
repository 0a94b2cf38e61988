-- A ship of paper, with all that flies for a crew.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 1.0,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_VEIL_2",
    m_fBossPosZ = 0.5,
    m_BossUnitChangeName = "SI_ENEMY_PAPER_SHIP",
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
    },
}
