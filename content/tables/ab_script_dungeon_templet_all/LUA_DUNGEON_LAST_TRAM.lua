-- Whoever missed the last tram meets these.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(3, "HUSK"), at(5, "HUSK"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(3, "HUSK"), at(5, "HUSK"), at(7, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 0, m_fNextWavetime = 90, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(4, "SPITTER"), at(5, "SPITTER"),
        } },
    },
}
