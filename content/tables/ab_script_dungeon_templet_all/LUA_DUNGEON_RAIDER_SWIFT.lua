-- A Swift under no flag. It will not wait for you.
ZVMDungeonTemplet = {
    m_fStartCost = 5,
    m_fCostSpeedRateB = 1.7,
    m_BossUnitStrID = "ZVM_UNIT_RAIDER_SWIFT",
    m_fBossPosZ = 0.5,
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
