-- The pages of each article: layouts of the bundle ab_ui_guide.
m_GuideTemplet = {}

local articles = {
    { "SYSTEM_LOBBY", "HOME", "CURRENCIES" },
    { "SYSTEM_MISSION", "MISSIONS" },
    { "SYSTEM_ATTENDANCE", "ATTENDANCE" },
    { "SYSTEM_TEAM_SETTING", "SQUAD" },
    { "SYSTEM_CONTRACT", "CONTRACT" },
    { "SYSTEM_INVENTORY", "INVENTORY" },
    { "SYSTEM_COLLETION", "COLLECTION" },
    { "SYSTEM_FRIEND", "FRIENDS" },
    { "GUILD_INFORMATION", "GUILD" },
    { "WORLDMAP_INFO", "WORLDMAP" },
    { "WORLDMAP_MISSION", "BRANCH_MISSIONS" },
    { "BATTLE_BASICS", "LANE", "SUPPLY" },
    { "BATTLE_SKILLS", "SKILLS" },
    { "GUIDE_BATTLE_UNIT_2", "ROLES" },
    { "UNIT_WEDDING_CONTRACT", "LIFETIME" },
    { "SYSTEM_SCOUT", "SCOUT" },
    { "EQUIP_MAKE", "CRAFTING" },
    { "EQUIP_ENCHANT", "ENCHANTING" },
    { "EQUIP_TUNING", "TUNING" },
    { "EQUIP_SET_CHANGE", "SETS" },
    { "EQUIP_HIDDEN_OPTION", "SOCKETS" },
    { "EQUIP_UPGRADE", "UPGRADING" },
    { "OPERATION_MAINSTREAM", "MEDALS" },
    { "SYSTEM_SUPPORT_BATTLE", "REPEATING", "MULTIPLYING", "SKIPPING" },
    { "WARFARE_CONTROL", "WARFARE" },
    { "OPERATION_DAILY_MISSION", "DRILLS" },
    { "OPERATION_VELTRANE_CASE", "CASES" },
    { "OPERATION_SIDE_STORY", "SIDE_STORIES" },
    { "OPERATION_FIELD", "CONTRACTS" },
    { "UNIT_INFO", "ROLES", "GROWTH" },
    { "UNIT_NEGOTIATION", "NEGOTIATION" },
    { "UNIT_LIMITBREAK", "LIMIT_BREAK" },
    { "UNIT_TRAINING", "TRAINING" },
    { "UNIT_ENCHANT", "ENHANCEMENT" },
    { "REARM_INFO", "REARMAMENT" },
    { "EXTRACT_INFO", "EXTRACTION" },
    { "SHIP_INFO", "SHIP" },
    { "SHIP_MAKE", "HANGAR" },
    { "SHIP_LEVELUP", "SHIPYARD" },
    { "SHIP_COMMANDMODULE", "SHIP_MODULES" },
    { "OPERATOR_INFO", "OPERATOR" },
    { "OPERATOR_COMPOSE", "OPERATOR_TRAINING" },
    { "SYSTEM_UNIT_LIST", "ROSTER" },
    { "FIERCE_INFO", "BOSSES", "BOSS_SQUADS", "BOSS_BURDENS" },
    { "TRIM_INFO", "TRIM" },
    { "SHADOW_PALACE_INFO", "PALACE" },
    { "RAID_INFO", "RAID" },
    { "GUILD_DUNGEON", "GUILD_COOP" },
    { "DIVE_INFO", "DIVE" },
    { "DIVE_SEARCH", "DIVE_SECTORS", "DIVE_JUMP" },
    { "DIVE_ARTIFACT", "DIVE_ARTIFACTS" },
    { "OFFICE_INFO", "OFFICE_HOUSE" },
    { "OFFICE_DORMI", "OFFICE_ROOM" },
    { "OFFICE_FACILITY", "OFFICE_FACILITY" },
    { "PVP_RANK", "ARENA_RANKED", "ARENA_POINTS" },
    { "PVP_ASYNC", "ARENA_STRATEGY" },
    { "PVP_BANLIST", "ARENA_BANS" },
    { "PVP_FRIENDLY", "ARENA_FRIENDLY" },
    { "PVP_PRIVATE", "ARENA_ROOMS" },
    { "REPLAY", "REPLAYS" },
    { "UNIT_STATS", "STATS_STANDARD", "STATS_UNIT_TYPE", "STATS_CLASS_DMG", "STATS_MOVE_TYPE", "STATS_SKILL_TYPE", "STATS_ADDITIONAL" },
}
for _, boss in ipairs { "DROWNED_DIVER", "NIGHT_CRANE", "FIGUREHEAD", "LAMP_WHALE", "CHANDELIER" } do
    articles[#articles + 1] = { "BOSS_" .. boss, "BOSS_" .. boss, "GREAT_BLOWS" }
end
for id, article in ipairs(articles) do
    for page = 2, #article do
        m_GuideTemplet[#m_GuideTemplet + 1] = {
            ID = id, ID_STRING = article[1], GUIDE_BUNDLE_PATH = "ab_ui_guide", GUIDE_IMAGE_PATH = article[page], IsSprite = false,
        }
    end
end

-- The rules of an event. Its page names them by the event's id and 1000.
for event, page in pairs { [12] = "EVENT_BAR", [13] = "EVENT_RACE" } do
    m_GuideTemplet[#m_GuideTemplet + 1] = {
        ID = 1000 + event, ID_STRING = page, GUIDE_BUNDLE_PATH = "ab_ui_guide", GUIDE_IMAGE_PATH = page, IsSprite = false,
    }
end
