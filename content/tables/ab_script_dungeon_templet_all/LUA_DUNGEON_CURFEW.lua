-- Fog, sirens, and all of them at once.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1, "HUSK"), at(2, "KEG_RUNNER"), at(3, "KEG_RUNNER"), at(5, "SPITTER"), at(6, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "GUTTER_WALL"), at(5, "SPITTER"), at(6, "CROW"), at(7, "CROW"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(1, "CROW"), at(2, "CROW"), at(3, "MOTH"), at(5, "HYMNAL"), at(6, "HUSK"), at(6, "HUSK"),
        } },
        { m_WaveID = 4, m_NextWaveID = 5, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "GUTTER_WALL"), at(3, "PALLBEARER"), at(5, "COLLECTOR"), at(6, "STOWAWAY"), at(7, "HYMNAL"),
        } },
        { m_WaveID = 5, m_NextWaveID = 0, m_fNextWavetime = 120, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(3, "HUSK"), at(4, "HUSK"), at(5, "HUSK"), at(7, "HYMNAL"), at(8, "SPITTER"),
        } },
    },
}
