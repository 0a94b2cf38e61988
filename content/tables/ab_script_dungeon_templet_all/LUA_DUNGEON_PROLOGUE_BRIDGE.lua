-- The ship's skill, and an ultimate. They are not enough: whoever sends nobody after Maren loses the ship.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

-- The battle stands still for an event of LUA_GAME_EVENT_TEMPLET: at that second, or later once the unit is on the field.
local function lesson(event, second, unit)
    return {
        m_EventID = event, m_dungeonEventType = "GAME_EVENT", m_bPause = true,
        m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second },
        m_EventCondition = unit and "TARGET_ALLY_UNIT_HP_RATE_LESS" or "NONE",
        m_EventConditionValue1 = unit and "ZVM_UNIT_" .. unit, m_EventConditionNumValue = 101,
    }
end

ZVMDungeonTemplet = {
    m_fAllyHyperCooltimeStartRatio = 0,
    m_listDungeonEventTempletTeamA = { lesson(10061, 2), lesson(10062, 8), lesson(10063, 12, "MAREN") },
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1.5, "HUSK"), at(2, "HUSK"), at(2.5, "HUSK"), at(3, "HUSK"), at(3.5, "HUSK"), at(9, "GUTTER_WALL"), at(10, "HUSK"),
        } },
        { m_WaveID = 2, m_NextWaveID = 0, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1, "HUSK"), at(2, "HUSK"), at(3, "GUTTER_WALL"), at(4, "COLLECTOR"), at(5, "HUSK"), at(6, "HUSK"), at(8, "COLLECTOR"), at(10, "HUSK"), at(11, "HUSK"),
        } },
    },
}
