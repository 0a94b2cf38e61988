-- One comes ahead, and when everything has been spent on him come the others, all at once.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 40, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(10, "HUSK"), at(10.4, "HUSK"), at(10.8, "HUSK"), at(11.2, "HUSK"), at(11.6, "HUSK"), at(12, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 40, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(11, "HUSK"), at(11.4, "HUSK"), at(11.8, "HUSK"), at(12.2, "HUSK"), at(12.6, "SPITTER"), at(13, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 40, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(12, "HUSK"), at(12.4, "HUSK"), at(12.8, "HUSK"), at(13.2, "HUSK"), at(13.6, "HUSK"), at(14, "COLLECTOR"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 120, m_listDungeonUnitRespawnB = {
            at(1, "KEG_RUNNER"), at(12, "HUSK"), at(12.4, "HUSK"), at(12.8, "HUSK"), at(13.2, "HUSK"), at(13.6, "HUSK"), at(14, "HUSK"),
            at(14.4, "SPITTER"), at(14.8, "SPITTER"),
        } },
    },
}
