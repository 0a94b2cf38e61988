-- As long as it sings, they get up again. Somebody has to reach the last row.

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
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 30, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(1, "HUSK"), at(2, "HUSK"), singing(3),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 30, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "HUSK"), at(2, "HUSK"), singing(3),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 30, m_listDungeonUnitRespawnB = {
            at(1, "PALLBEARER"), at(2, "SPITTER"), at(2, "SPITTER"), singing(3),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(1, "PALLBEARER"), at(2, "HUSK"), at(2, "HUSK"), singing(3), at(6, "HUSK"), at(7, "HUSK"), singing(9),
        } },
    },
}
