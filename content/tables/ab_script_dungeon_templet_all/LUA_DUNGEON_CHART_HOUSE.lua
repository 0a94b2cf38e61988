-- It has lifted whole ships. The company is lighter.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.7,
    m_BossUnitStrID = "ZVM_UNIT_NIGHT_CRANE",
    m_fBossPosZ = 0.5,
    -- An old one, and short of grease.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 0.42, NST_ATK = 0.55 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_KITE" },
        { m_UnitStrID = "ZVM_UNIT_HOB" },
        { m_UnitStrID = "ZVM_UNIT_OTTO" },
        { m_UnitStrID = "ZVM_UNIT_NEEDLE" },
        { m_UnitStrID = "ZVM_UNIT_BRASS_FOUR" },
    },
}
