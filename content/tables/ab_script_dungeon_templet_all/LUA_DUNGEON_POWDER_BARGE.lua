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
            at(2, "GUTTER_WALL"), at(4, "KEG_RUNNER"), at(4, "KEG_RUNNER"), at(4, "KEG_RUNNER"), at(4, "KEG_RUNNER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 20, m_listDungeonUnitRespawnB = {
            at(2, "HUSK"), at(2, "HUSK"), at(5, "KEG_RUNNER"), at(5, "KEG_RUNNER"), at(5, "KEG_RUNNER"), at(5, "KEG_RUNNER"), at(5, "KEG_RUNNER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(2, "GUTTER_WALL"), at(2, "GUTTER_WALL"), at(4, "KEG_RUNNER"), at(4, "KEG_RUNNER"), at(4, "KEG_RUNNER"), at(4, "KEG_RUNNER"), at(9, "KEG_RUNNER"), at(9, "KEG_RUNNER"), at(9, "KEG_RUNNER"), at(9, "KEG_RUNNER"), at(9, "KEG_RUNNER"),
        } },
    },
}
