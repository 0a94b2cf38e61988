-- They came in with the cargo, and go for whoever stands at the back.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 19, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(4, "STOWAWAY"), at(6, "STOWAWAY"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 19, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "GUTTER_WALL"), at(3, "STOWAWAY"), at(5, "STOWAWAY"), at(6, "SPITTER"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 19, m_listDungeonUnitRespawnB = {
            at(1, "STOWAWAY"), at(2, "STOWAWAY"), at(4, "GUTTER_WALL"), at(5, "SPITTER"), at(7, "SPITTER"), at(8, "CROW"),
        } },
        { m_WaveID = 4, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "HUSK"), at(3, "STOWAWAY"), at(4, "STOWAWAY"), at(6, "COLLECTOR"), at(7, "SPITTER"),
        } },
    },
}
