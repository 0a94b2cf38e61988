-- An Anvil that somebody forgot to lock. Her new crew knows how to aim, and how to board.

-- They come over together, a moment after each other: whoever has kept the ship's skill meets all of them at once.
local function boarders()
    local rows = {}
    for party = 0, 2 do
        for n, name in ipairs { "HUSK", "HUSK", "HUSK", "COLLECTOR", "COLLECTOR" } do
            table.insert(rows, {
                m_UnitStrID = "ZVM_UNIT_" .. name,
                m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = 25 + 48 * party + 0.4 * n },
            })
        end
    end
    return rows
end

ZVMDungeonTemplet = {
    m_listDungeonUnitRespawnB = boarders(),
    m_fStartCost = 5,
    m_fCostSpeedRateB = 0.3,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_ANVIL_2",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_ALL_HANDS" } }, m_AddStatData = { m_StatFactor = { NST_HP = 0.2, NST_ATK = 1.2 } } },
    -- They come again and again, as far as their side can pay for them.
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
    },
}
