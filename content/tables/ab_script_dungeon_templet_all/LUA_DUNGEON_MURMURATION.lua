-- The whole sky at once.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 17, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(1, "CROW"), at(1, "CROW"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 17, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(1.4, "CROW"), at(1.8, "CROW"), at(2.2, "CROW"), at(3, "MOTH"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 17, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(1.4, "CROW"), at(1.8, "CROW"), at(2.2, "CROW"), at(2.6, "CROW"), at(3, "MOTH"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(1.4, "CROW"), at(1.8, "CROW"), at(2.2, "CROW"), at(2.6, "CROW"), at(3, "CROW"), at(4, "MOTH"), at(4.4, "MOTH"),
        } },
    },
}
