-- The traits of each enemy, by the ids of LUA_MONSTER_TAG_INFO_TEMPLET.
local FLYING, RANGED, ARMOURED, EXPLODES, HEALS, BOSS = 1, 2, 3, 4, 5, 6

MONSTER_TAG = {
    { m_UnitID = 5002, m_MonsterTagID = { RANGED } },
    { m_UnitID = 5003, m_MonsterTagID = { ARMOURED } },
    { m_UnitID = 5004, m_MonsterTagID = { FLYING, RANGED } },
    { m_UnitID = 5005, m_MonsterTagID = { RANGED } },
    { m_UnitID = 5006, m_MonsterTagID = { HEALS } },
    { m_UnitID = 5007, m_MonsterTagID = { ARMOURED } },
    { m_UnitID = 5008, m_MonsterTagID = { BOSS } },
    { m_UnitID = 5009, m_MonsterTagID = { EXPLODES } },
    { m_UnitID = 5011, m_MonsterTagID = { FLYING } },
}
