-- Bearers in front, the choir behind.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

-- As long as it sings, nobody around it falls.
local function singing(second)
    local row = at(second, "HYMNAL")
    row.m_listStaticBuffData = { { m_BuffStrID = "BUFF_REFRAIN" } }
    row.m_AddStatData = { m_StatFactor = { NST_HP = 0.3 } }
    return row
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 33, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(1, "HUSK"), at(1, "HUSK"), singing(3),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 33, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(1, "GUTTER_WALL"), singing(3),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 33, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(1, "PALLBEARER"), at(3, "COLLECTOR"), singing(3),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(1, "PALLBEARER"), at(1, "GUTTER_WALL"), singing(3), singing(8),
        } },
    },
}
