-- He holds the clock in his hand. Whenever it strikes, a keeper of the bridges comes ashore, tired by now, but he still lifts his barrier: so the
-- ship's skill is wanted for two.
local function keepers()
    local rows = {}
    for stroke = 0, 3 do
        rows[stroke + 1] = {
            m_UnitStrID = "ZVM_UNIT_TOLL_KEEPER", m_AddStatData = { m_StatFactor = { NST_HP = 0.3, NST_ATK = 0.5 } },
            m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = 20 + 50 * stroke },
        }
    end
    return rows
end

ZVMDungeonTemplet = {
    m_listDungeonUnitRespawnB = keepers(),
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.3,
    m_BossUnitStrID = "ZVM_UNIT_NIGHT_MAYOR",
    m_fBossPosZ = 0.5,
    -- The first squad can just do it, if it has kept up.
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 1.2, NST_ATK = 0.76 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_COLLECTOR" },
        { m_UnitStrID = "ZVM_UNIT_PALLBEARER" },
        { m_UnitStrID = "ZVM_UNIT_HYMNAL" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_KEG_RUNNER" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
    },
}
