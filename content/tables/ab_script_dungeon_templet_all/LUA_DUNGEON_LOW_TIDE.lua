-- What lay under the water all year.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(2, "HUSK"), at(4, "HUSK"), at(6, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(2, "PALLBEARER"), at(4, "SPITTER"), at(5, "SPITTER"), at(7, "MOTH"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "PALLBEARER"), at(4, "CROW"), at(5, "CROW"), at(6, "CROW"), at(8, "HYMNAL"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(2, "GUTTER_WALL"), at(3, "PALLBEARER"), at(5, "SPITTER"), at(6, "SPITTER"), at(8, "KEG_RUNNER"),
            at(9, "KEG_RUNNER"), at(11, "HYMNAL"),
        } },
    },
}
