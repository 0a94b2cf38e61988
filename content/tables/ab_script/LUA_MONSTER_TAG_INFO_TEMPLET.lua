-- What the enemy list says of a trait.
MONSTER_TAG_INFO = {}

for id, name in ipairs({ "FLYING", "RANGED", "ARMOURED", "EXPLODES", "HEALS", "BOSS" }) do
    table.insert(MONSTER_TAG_INFO, { m_MonsterTagID = id, m_MonsterTagDesc = "SI_MONSTER_TAG_" .. name, m_MonsterTagIcon = "ENEMY_TRAIT_" .. name })
end
