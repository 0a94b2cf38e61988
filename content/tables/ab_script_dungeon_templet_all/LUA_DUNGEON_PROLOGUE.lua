-- A quiet street, and the first things that should not be in it. It teaches how to send somebody out, and to call her back when the ship is hit.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
-- `place` is the share of the lane that it has behind it already.
local function at(second, name, place)
    return { m_UnitStrID = "ZVM_UNIT_" .. name,
        m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second, m_fEventPos = place } }
end

-- The battle stands still for an event of LUA_GAME_EVENT_TEMPLET: at that second, or later once the unit is on the field and has lost HP, if so wanted.
local function lesson(event, second, unit, percent)
    return {
        m_EventID = event, m_dungeonEventType = "GAME_EVENT", m_bPause = true,
        m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second },
        m_EventCondition = unit and "TARGET_ALLY_UNIT_HP_RATE_LESS" or "NONE",
        m_EventConditionValue1 = unit and "ZVM_UNIT_" .. unit, m_EventConditionNumValue = percent or 101,
    }
end

ZVMDungeonTemplet = {
    m_listDungeonEventTempletTeamA = { lesson(10041, 2), lesson(10042, 4.5, "MAREN"), lesson(10043, 10, "SHIP_LANTERN_1", 100) },
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(3, "HUSK"), at(4, "GUTTER_WALL"),
        } },
        { m_WaveID = 2, m_NextWaveID = 0, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(6, "HUSK", 0.94), at(6, "GUTTER_WALL", 0.94), at(9, "HUSK"),
        } },
    },
}
