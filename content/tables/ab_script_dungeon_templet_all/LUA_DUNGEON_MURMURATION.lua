-- The whole sky at once.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "CROW"), at(3, "CROW"), at(4, "CROW"), at(6, "MOTH"), at(8, "COLLECTOR"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(2, "CROW"), at(3, "CROW"), at(4, "CROW"), at(6, "GUTTER_WALL"), at(8, "MOTH"),
            at(9, "COLLECTOR"), at(11, "HYMNAL"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "CROW"), at(3, "CROW"), at(4, "CROW"), at(6, "MOTH"), at(7, "MOTH"),
            at(9, "CROW"), at(10, "CROW"), at(12, "COLLECTOR"), at(13, "SPITTER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "CROW"), at(3, "CROW"), at(4, "CROW"), at(6, "CROW"), at(7, "CROW"),
            at(8, "CROW"), at(10, "MOTH"), at(11, "MOTH"), at(13, "COLLECTOR"), at(14, "COLLECTOR"), at(16, "HYMNAL"),
        } },
    },
}
