-- What the enemy list says of a trait, and its sign.
MONSTER_TAG_INFO = {}

local TRAITS = { { "FLYING", "UP" }, { "RANGED", "TARGET" }, { "ARMOURED", "DEFENCE" }, { "EXPLODES", "FLAME" }, { "HEALS", "HEART" }, { "BOSS", "SKULL" }, { "COLLECTS", "BOLT" },
    { "WINDS_UP", "WARNING" }, { "SNEAKS", "EYE" }, { "CARRIES", "UNITS" }, { "TOO_GREAT", "WARNING" } }

for id, trait in ipairs(TRAITS) do
    table.insert(MONSTER_TAG_INFO, { m_MonsterTagID = id, m_MonsterTagDesc = "SI_MONSTER_TAG_" .. trait[1], m_MonsterTagIcon = "kit@ICON_" .. trait[2] })
end
