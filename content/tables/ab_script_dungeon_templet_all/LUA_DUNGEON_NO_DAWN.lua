-- The day shift, for the first time.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(3, "HUSK"), at(5, "KEG_RUNNER"), at(6, "KEG_RUNNER"), at(8, "SPITTER"),
            at(9, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "HUSK"), at(4, "STOWAWAY"), at(5, "STOWAWAY"), at(7, "COLLECTOR"), at(9, "CROW"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "PALLBEARER"), at(4, "CROW"), at(5, "CROW"), at(7, "SPITTER"), at(8, "SPITTER"),
            at(10, "MOTH"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(3, "PALLBEARER"), at(5, "COLLECTOR"), at(6, "COLLECTOR"), at(8, "STOWAWAY"),
            at(10, "HYMNAL"),
        } },
    },
}
