-- Each palace has four battles; the last is against its master. The others of a palace count on the last row being the last battle.
SHADOW_BATTLE_TEMPLET = {}

for palace, enemies in ipairs {
    { "HYMNAL", "CROW", "MOTH", "CHANDELIER" },
    { "STOWAWAY", "HUSK", "PALLBEARER", "LUCAN_UNLIT" },
    { "COLLECTOR", "KEG_RUNNER", "TOLL_KEEPER", "NIGHT_MAYOR" },
} do
    for order, enemy in ipairs(enemies) do
        table.insert(SHADOW_BATTLE_TEMPLET, {
            BATTLE_GROUP = palace, BATTLE_ORDER = order, PALACE_BATTLE_TYPE = order < #enemies and "PBT_NORMAL" or "PBT_BOSS",
            DUNGEON_ID = 3096 + 4 * palace + order, PALACE_BATTLE_IMG = "FACE_CARD_" .. enemy,
        })
    end
end
