-- Somebody collects at night, and not for charity.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 24, m_listDungeonUnitRespawnB = {
            at(1, "COLLECTOR"), at(4, "HUSK"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 24, m_listDungeonUnitRespawnB = {
            at(1, "COLLECTOR"), at(1, "COLLECTOR"), at(5, "HUSK"), at(5, "HUSK"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 24, m_listDungeonUnitRespawnB = {
            at(1, "COLLECTOR"), at(1, "COLLECTOR"), at(3, "GUTTER_WALL"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "COLLECTOR"), at(1, "COLLECTOR"), at(2, "COLLECTOR"), at(6, "GUTTER_WALL"), at(8, "HUSK"), at(8, "HUSK"),
        } },
    },
}
