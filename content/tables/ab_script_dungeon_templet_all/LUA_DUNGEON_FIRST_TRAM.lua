-- He holds the clock in his hand, and has more friends than at the town hall. When a call of his is not broken off, the whole procession follows his
-- voters.
local CALLS = { "USN_VOTERS", "USN_LAST_VOTERS" }
local PROCESSION = { "PALLBEARER", "COLLECTOR", "PALLBEARER", "COLLECTOR" }

local called, procession = {}, {}
for _, call in ipairs(CALLS) do
    table.insert(called, {
        m_EventID = 0, m_dungeonEventType = "ADD_EVENTTAG", m_EventActionStrValue = call, m_EventActionValue = 1,
        m_EventCondition = "UNIT_STATE_START", m_EventConditionValue1 = "ZVM_UNIT_NIGHT_MAYOR", m_EventConditionValue2 = call,
        m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME" },
    })
    for _, name in ipairs(PROCESSION) do
        table.insert(procession, {
            m_UnitStrID = "ZVM_UNIT_" .. name,
            m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_EventTag = call, m_EventTagCount = 1 },
        })
    end
end

ZVMDungeonTemplet = {
    m_listDungeonEventTempletTeamB = called,
    m_listDungeonUnitRespawnB = procession,
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.15,
    m_BossUnitStrID = "ZVM_UNIT_NIGHT_MAYOR",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_AddStatData = { m_StatFactor = { NST_HP = 2.1, NST_ATK = 0.9 } } },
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
