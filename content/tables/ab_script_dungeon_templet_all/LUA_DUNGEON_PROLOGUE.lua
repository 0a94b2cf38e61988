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

-- Nobody can be called back in the middle of a skill: Maren breaks hers off, and the battle stands still once the screen has heard of it.
-- She staggers meanwhile: on her feet she would begin it again at once.
local call_back, free_maren = lesson(10043, 10, "SHIP_LANTERN_1", 100), lesson(0, 10, "SHIP_LANTERN_1", 100)
call_back.m_fEventDelay = 0.25
free_maren.m_dungeonEventType, free_maren.m_bPause = "SET_UNIT_STATE", false
free_maren.m_EventActionValue, free_maren.m_EventActionStrValue = 1001, "USN_DAMAGE_A"

ZVMDungeonTemplet = {
    m_listDungeonEventTempletTeamA = { lesson(10041, 2), lesson(10042, 4.5, "MAREN"), free_maren, call_back },
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(3, "HUSK"), at(4, "GUTTER_WALL"),
        } },
        { m_WaveID = 2, m_NextWaveID = 0, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(6, "HUSK", 0.94), at(6, "GUTTER_WALL", 0.94), at(9, "HUSK"),
        } },
    },
}
