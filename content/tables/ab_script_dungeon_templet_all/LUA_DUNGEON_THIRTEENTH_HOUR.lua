-- Everything that the night has left.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1.4, "HUSK"), at(1.8, "HUSK"), at(2.2, "HUSK"), at(2.6, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(1.4, "CROW"), at(1.8, "CROW"), at(2.2, "CROW"), at(2.6, "MOTH"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(1.4, "GUTTER_WALL"), at(1.8, "SPITTER"), at(2.2, "SPITTER"), at(2.6, "COLLECTOR"),
        } },
        { m_WaveID = 4, m_NextWaveID = 5, m_fNextWavetime = 34, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(1.4, "PALLBEARER"), at(1.8, "KEG_RUNNER"), at(2.2, "KEG_RUNNER"), at(2.6, "KEG_RUNNER"),
        } },
        { m_WaveID = 5, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(2, "HUSK"), at(2.4, "HUSK"), at(2.8, "HUSK"), at(3.2, "HUSK"), at(3.6, "COLLECTOR"), at(4, "HYMNAL"),
        } },
    },
}
