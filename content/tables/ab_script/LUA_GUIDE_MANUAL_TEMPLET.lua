-- The help guide's articles by category. Their pages stand in LUA_GUIDE_TEMPLET; a screen's question mark names its ARTICLE_ID.
m_GuideManualTemplet = {}

local function category(id, name, articles)
    for _, article in ipairs(articles) do
        m_GuideManualTemplet[#m_GuideManualTemplet + 1] = {
            CATEGORY_ID = id, CATEGORY_STRING = name, CATEGORY_TITLE = "SI_GUIDE_CATEGORY_" .. name,
            ARTICLE_ID = "ARTICLE_" .. article, ARTICLE_STRING_ID = "SI_GUIDE_" .. article, GUIDE_ID_STRING = article,
        }
    end
end

category(1, "COMPANY", { "SYSTEM_LOBBY", "SYSTEM_MISSION", "SYSTEM_ATTENDANCE", "SYSTEM_TEAM_SETTING", "SYSTEM_CONTRACT", "SYSTEM_INVENTORY" })
category(2, "BATTLE", { "BATTLE_BASICS", "BATTLE_SKILLS", "OPERATION_MAINSTREAM", "OPERATION_DAILY_MISSION", "OPERATION_VELTRANE_CASE",
    "OPERATION_SIDE_STORY", "OPERATION_FIELD" })
category(3, "PEOPLE", { "UNIT_INFO", "SHIP_INFO", "OPERATOR_INFO", "UNIT_STATS", "UNIT_WEDDING_CONTRACT", "SYSTEM_SCOUT" })
category(8, "WORKSHOP", { "EQUIP_MAKE", "EQUIP_ENCHANT", "EQUIP_TUNING", "EQUIP_SET_CHANGE", "EQUIP_HIDDEN_OPTION", "EQUIP_UPGRADE" })
category(7, "GROWTH", { "UNIT_NEGOTIATION", "UNIT_LIMITBREAK", "UNIT_TRAINING", "UNIT_ENCHANT", "REARM_INFO", "EXTRACT_INFO" })
category(12, "FLEET", { "SHIP_MAKE", "SHIP_LEVELUP", "SHIP_COMMANDMODULE", "OPERATOR_COMPOSE", "SYSTEM_UNIT_LIST" })
category(4, "CHALLENGES", { "DIVE_INFO", "DIVE_SEARCH", "DIVE_ARTIFACT", "TRIM_INFO", "SHADOW_PALACE_INFO", "RAID_INFO", "FIERCE_INFO", "GUILD_DUNGEON" })
category(13, "OFFICE", { "OFFICE_INFO", "OFFICE_DORMI", "OFFICE_FACILITY" })
