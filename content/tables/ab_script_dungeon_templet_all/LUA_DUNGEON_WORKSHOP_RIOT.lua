-- The machines have read the wrong manual.
ZVMDungeonTemplet = {
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.4,
    m_BossUnitStrID = "ZVM_UNIT_DARK_OLD_DOROTHY",
    m_fBossPosZ = 0.5,
    -- As one of a squad it would not last, and at full strength it would sink a ship before anyone could stop it.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 4, NST_ATK = 0.5 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_OTTO" },
        { m_UnitStrID = "ZVM_UNIT_KITE" },
        { m_UnitStrID = "ZVM_UNIT_HOB" },
        { m_UnitStrID = "ZVM_UNIT_BRASS_FOUR" },
        { m_UnitStrID = "ZVM_UNIT_NEEDLE" },
    },
}
