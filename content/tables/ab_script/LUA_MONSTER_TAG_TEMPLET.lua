-- The traits of each enemy, by the ids of LUA_MONSTER_TAG_INFO_TEMPLET.
local FLYING, RANGED, ARMOURED, EXPLODES, HEALS, BOSS, COLLECTS, WINDS_UP, SNEAKS, CARRIES, TOO_GREAT = 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11

MONSTER_TAG = {
    { m_UnitID = 5002, m_MonsterTagID = { RANGED } },
    { m_UnitID = 5003, m_MonsterTagID = { ARMOURED } },
    { m_UnitID = 5004, m_MonsterTagID = { FLYING } },
    { m_UnitID = 5005, m_MonsterTagID = { RANGED, COLLECTS } },
    { m_UnitID = 5006, m_MonsterTagID = { HEALS } },
    { m_UnitID = 5007, m_MonsterTagID = { ARMOURED, WINDS_UP } },
    { m_UnitID = 5008, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5009, m_MonsterTagID = { EXPLODES } },
    { m_UnitID = 5010, m_MonsterTagID = { SNEAKS } },
    { m_UnitID = 5011, m_MonsterTagID = { FLYING } },
    { m_UnitID = 5012, m_MonsterTagID = { CARRIES } },
    { m_UnitID = 5013, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5014, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5015, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5016, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5017, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5018, m_MonsterTagID = { RANGED, BOSS } },
    { m_UnitID = 5019, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5020, m_MonsterTagID = { BOSS, WINDS_UP } },
    { m_UnitID = 5021, m_MonsterTagID = { BOSS, TOO_GREAT } },
    { m_UnitID = 5022, m_MonsterTagID = { BOSS, TOO_GREAT } },
    { m_UnitID = 5023, m_MonsterTagID = { BOSS, TOO_GREAT } },
    { m_UnitID = 5024, m_MonsterTagID = { BOSS, TOO_GREAT } },
    { m_UnitID = 5025, m_MonsterTagID = { BOSS, TOO_GREAT } },
}
