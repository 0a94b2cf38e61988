-- Something slow and heavy, and rifles that shoot past it. Whoever waits for them behind the wall is shot one by one, and moths keep the wounds open.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 30, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(2, "COLLECTOR"), at(3, "MOTH"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 30, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(2, "COLLECTOR"), at(3, "MOTH"), at(4, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 30, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "COLLECTOR"), at(3, "MOTH"), at(3, "SPITTER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(1, "GUTTER_WALL"), at(2, "COLLECTOR"), at(3, "MOTH"), at(4, "COLLECTOR"),
        } },
    },
}
