-- They come in parties, and none of them has booked.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(3, "HUSK"), at(6, "STOWAWAY"), at(7, "HUSK"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "STOWAWAY"), at(2, "STOWAWAY"), at(5, "HUSK"), at(6, "HUSK"), at(8, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(3, "HUSK"), at(4, "HUSK"), at(7, "GUTTER_WALL"), at(9, "STOWAWAY"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(4, "STOWAWAY"), at(5, "STOWAWAY"), at(6, "STOWAWAY"), at(9, "PALLBEARER"),
            at(12, "HUSK"), at(13, "HUSK"),
        } },
    },
}
