-- Somebody shoots at whatever flies, and crows fetch it.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(2, "CROW"), at(5, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "SPITTER"), at(2, "SPITTER"), at(5, "CROW"), at(6, "CROW"), at(7, "CROW"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(3, "COLLECTOR"), at(6, "CROW"), at(7, "CROW"), at(9, "SPITTER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(4, "COLLECTOR"), at(6, "SPITTER"), at(7, "SPITTER"), at(9, "CROW"), at(10, "CROW"),
            at(11, "CROW"),
        } },
    },
}
