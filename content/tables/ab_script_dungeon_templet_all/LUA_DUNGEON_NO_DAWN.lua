-- The day shift, for the first time.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 26, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1, "HUSK"), at(1, "HUSK"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 26, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1.4, "HUSK"), at(1.8, "HUSK"), at(2.2, "KEG_RUNNER"), at(2.6, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 26, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1, "HUSK"), at(1, "GUTTER_WALL"), at(4, "SPITTER"), at(4, "SPITTER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(10, "PALLBEARER"), at(10.4, "PALLBEARER"), at(10.8, "GUTTER_WALL"), at(11.2, "HUSK"), at(11.6, "HUSK"), at(12, "HUSK"), at(12.4, "STOWAWAY"), at(12.8, "STOWAWAY"), at(13.2, "COLLECTOR"), at(13.6, "COLLECTOR"),
        } },
    },
}
