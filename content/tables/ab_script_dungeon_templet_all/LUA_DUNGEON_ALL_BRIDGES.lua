-- Every bridge has found a keeper.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 32, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 32, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(4, "HUSK"), at(4, "HUSK"), at(4, "HUSK"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 32, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(1, "TOLL_KEEPER"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(3, "TOLL_KEEPER"), at(6, "GUTTER_WALL"), at(6, "HYMNAL"),
        } },
    },
}
