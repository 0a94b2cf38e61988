-- A belt of kegs that never stops. Whoever lets them pile up has a fire to put out.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "KEG_RUNNER"), at(5, "KEG_RUNNER"), at(9, "KEG_RUNNER"), at(13, "KEG_RUNNER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(4, "KEG_RUNNER"), at(8, "KEG_RUNNER"), at(12, "KEG_RUNNER"), at(14, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "KEG_RUNNER"), at(3, "KEG_RUNNER"), at(6, "GUTTER_WALL"), at(9, "KEG_RUNNER"), at(12, "KEG_RUNNER"),
            at(15, "KEG_RUNNER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(3, "GUTTER_WALL"), at(5, "KEG_RUNNER"), at(8, "KEG_RUNNER"), at(11, "KEG_RUNNER"),
            at(14, "KEG_RUNNER"), at(16, "SPITTER"), at(17, "SPITTER"),
        } },
    },
}
