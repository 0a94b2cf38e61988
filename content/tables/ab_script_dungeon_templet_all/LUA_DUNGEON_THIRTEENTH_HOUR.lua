-- Everything that the night has left.

-- One enemy, so many seconds after the wave has begun; pairs come as two bodies.
local function at(second, name)
    return { m_UnitStrID = "ZVM_UNIT_" .. name, m_ZVMDungeonEventTiming = { m_ZVM_DUNGEON_EVENT_TYPE = "NDET_ONE_TIME", m_fEventTimeStart = second } }
end

ZVMDungeonTemplet = {
    m_listDungeonWave = {
        { m_WaveID = 1, m_NextWaveID = 2, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "HUSK"), at(2, "HUSK"), at(3, "KEG_RUNNER"), at(4, "KEG_RUNNER"), at(6, "STOWAWAY"),
            at(9, "SPITTER"),
        } },
        { m_WaveID = 2, m_NextWaveID = 3, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(2, "PALLBEARER"), at(4, "COLLECTOR"), at(7, "CROW"), at(8, "CROW"),
            at(10, "MOTH"),
        } },
        { m_WaveID = 3, m_NextWaveID = 4, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "GUTTER_WALL"), at(3, "KEG_RUNNER"), at(5, "KEG_RUNNER"), at(8, "SPITTER"),
            at(11, "HYMNAL"),
        } },
        { m_WaveID = 4, m_NextWaveID = 5, m_fNextWavetime = 60, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(4, "STOWAWAY"), at(5, "STOWAWAY"), at(7, "CROW"), at(8, "CROW"),
        } },
        { m_WaveID = 5, m_NextWaveID = 0, m_fNextWavetime = 100, m_listDungeonUnitRespawnB = {
            at(1, "TOLL_KEEPER"), at(3, "PALLBEARER"), at(5, "HUSK"), at(6, "HUSK"), at(8, "COLLECTOR"),
            at(11, "HYMNAL"),
        } },
    },
}
