-- A row of rifles behind a row of walls.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 35, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "COLLECTOR"), at(2, "COLLECTOR"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 35, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "COLLECTOR"), at(2, "COLLECTOR"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 35, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(1, "GUTTER_WALL"), at(2, "COLLECTOR"), at(2, "COLLECTOR"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(1.4, "GUTTER_WALL"), at(2, "COLLECTOR"), at(2.4, "COLLECTOR"), at(2.8, "COLLECTOR"), at(3.2, "COLLECTOR"),
        } },
    },
}
