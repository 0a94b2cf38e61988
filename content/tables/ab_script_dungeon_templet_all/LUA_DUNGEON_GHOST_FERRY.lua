-- A ship without a crew, and all that flies around it. Only the conductor is left, and he comes ashore for the fares.
local function conductor(second)
    return { m_UnitStrID = "ZVM_UNIT_TOLL_KEEPER", m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonUnitRespawnB = { conductor(8), conductor(63), conductor(118), conductor(173) },
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.7,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_VEIL_2",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_PATCHED_UP" } }, m_AddStatData = { m_StatFactor = { NST_HP = 0.7 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
