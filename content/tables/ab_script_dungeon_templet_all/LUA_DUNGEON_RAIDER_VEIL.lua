-- A Veil, seen too late.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 1.5,
    m_BossUnitStrID = "ZVM_UNIT_RAIDER_VEIL",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
    },
}
