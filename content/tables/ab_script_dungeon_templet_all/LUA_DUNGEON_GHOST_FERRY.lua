-- A ship without a crew, but not without passengers. She sounds her horn, and then all who collect her fares come ashore together: whoever has kept
-- the ship's skill meets the whole crowd with it. Who fires as soon as he can has just fired.
local FIRST_LANDING, LANDINGS, BETWEEN_LANDINGS, COLLECTORS = 48, 3, 62, 9

local function collectors()
    local rows = {}
    for landing = 0, LANDINGS - 1 do
        for n = 1, COLLECTORS do
            table.insert(rows, {
                m_UnitStrID = "ZVM_UNIT_COLLECTOR", m_AddStatData = { m_StatFactor = { NST_HP = 0.38 } },
                m_listStaticBuffData = { { m_BuffStrID = "BUFF_CLOSE_RANKS" }, { m_BuffStrID = "BUFF_IN_ONE_PLACE" } },
                m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = FIRST_LANDING + BETWEEN_LANDINGS * landing + 0.1 * n },
            })
        end
    end
    return rows
end

ZVMDungeonTemplet = {
    m_listDungeonUnitRespawnB = collectors(),
    m_listDungeonEventTempletTeamB = {
        { m_EventID = 0, m_dungeonEventType = "SET_UNIT_STATE", m_EventActionValue = 22010, m_EventActionStrValue = "USN_HORN", m_EventCondition = "NONE",
            m_ZVMDungeonEventTiming = {
                m_ZVM_DUNGEON_EVENT_TYPE = "NDET_TIME", m_fEventTimeStart = FIRST_LANDING - 3, m_fEventTimeEnd = FIRST_LANDING + BETWEEN_LANDINGS * (LANDINGS - 1),
                m_fEventTimeGap = BETWEEN_LANDINGS,
            } },
    },
    m_fStartCost = 4,
    m_fCostSpeedRateB = 0.3,
    m_BossUnitStrID = "ZVM_UNIT_SHIP_VEIL_2",
    m_fBossPosZ = 0.5,
    m_BossRespawnUnitTemplet = { m_listStaticBuffData = { { m_BuffStrID = "BUFF_PATCHED_UP" } }, m_AddStatData = { m_StatFactor = { NST_HP = 1.5, NST_ATK = 0.85 } } },
    m_listDungeonDeck = {
        { m_UnitStrID = "ZVM_UNIT_HUSK" },
        { m_UnitStrID = "ZVM_UNIT_CROW" },
        { m_UnitStrID = "ZVM_UNIT_GUTTER_WALL" },
        { m_UnitStrID = "ZVM_UNIT_MOTH" },
        { m_UnitStrID = "ZVM_UNIT_SPITTER" },
        { m_UnitStrID = "ZVM_UNIT_STOWAWAY" },
    },
}
