-- What the yard has built to take ships apart.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "CHIME"), at(5, "KITE"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "OTTO"), at(5, "NEEDLE"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "CHIME"), at(3, "CHIME"), at(8, "KITE"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "BRASS_FOUR"), at(6, "OTTO"), at(9, "KITE"),
        } },
    },
}
