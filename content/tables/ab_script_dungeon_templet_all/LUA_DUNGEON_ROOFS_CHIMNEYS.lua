-- Some of the chimneys walk.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(5, "CROW"), at(6, "CROW"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(3, "GUTTER_WALL"), at(7, "SPITTER"), at(9, "MOTH"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "CROW"), at(2, "CROW"), at(3, "CROW"), at(6, "GUTTER_WALL"), at(9, "KEG_RUNNER"), at(10, "KEG_RUNNER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(3, "GUTTER_WALL"), at(5, "GUTTER_WALL"), at(8, "CROW"), at(9, "CROW"), at(11, "MOTH"),
            at(13, "SPITTER"),
        } },
    },
}
