-- Kegs in runs of three, behind just enough cover.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 20, m_listDungeonUnitRespawnB = {
            at(3, "KEG_RUNNER"), at(3, "KEG_RUNNER"), at(3, "KEG_RUNNER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 20, m_listDungeonUnitRespawnB = {
            at(2, "GUTTER_WALL"), at(4, "KEG_RUNNER"), at(4.4, "KEG_RUNNER"), at(4.8, "KEG_RUNNER"), at(5.2, "KEG_RUNNER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 20, m_listDungeonUnitRespawnB = {
            at(2, "HUSK"), at(2.4, "HUSK"), at(5, "KEG_RUNNER"), at(5.4, "KEG_RUNNER"), at(5.8, "KEG_RUNNER"), at(6.2, "KEG_RUNNER"), at(6.6, "KEG_RUNNER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(2, "GUTTER_WALL"), at(2.4, "GUTTER_WALL"), at(4, "KEG_RUNNER"), at(4.4, "KEG_RUNNER"), at(4.8, "KEG_RUNNER"), at(5.2, "KEG_RUNNER"), at(9, "KEG_RUNNER"), at(9.4, "KEG_RUNNER"), at(9.8, "KEG_RUNNER"), at(10.2, "KEG_RUNNER"), at(10.6, "KEG_RUNNER"),
        } },
    },
}
