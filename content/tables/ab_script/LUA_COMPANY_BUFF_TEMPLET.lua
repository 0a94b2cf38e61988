-- Bonuses for the whole account. Times in minutes, ratios in percent.
local function buff(id, name, minutes, effects, more)
    local row = {
        m_CompanyBuffID = id,
        m_CompanyBuffSource = "GENERAL",
        m_CompanyBuffCategory = "NORMAL",
        m_CompanyBuffIcon = "COMPANY_BUFF_" .. name,
        m_CompanyBuffItemIcon = "COMPANY_BUFF_" .. name,
        m_CompanyBuffTitle = "SI_COMPANY_BUFF_" .. name .. "_TITLE",
        m_CompanyBuffDesc = "SI_COMPANY_BUFF_" .. name .. "_DESC",
        m_CompanyBuffTime = minutes,
    }
    for i = 1, 5 do
        local effect = effects[i] or { "NONE" }
        row["m_CompanyBuffType" .. i] = effect[1]
        row["m_CompanyBuffRatio" .. i] = effect[2]
    end
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

-- A buff that nobody is given as a thing has no picture of its own for that.
local GUILD = { m_CompanyBuffCategory = "GUILD", m_ShowEventMark = false, m_CompanyBuffItemIcon = "COMPANY_BUFF_GUILD_SUPPLY" }
local PLAIN = { m_CompanyBuffItemIcon = "COMPANY_BUFF_PAYDAY" }

COMPANY_BUFF_TEMPLET = {
    buff(1, "PAYDAY", 1440, { { "WARFARE_DUNGEON_REWARD_CREDIT", 20 } }),
    buff(2, "FIELD_SCHOOL", 1440, { { "WARFARE_DUNGEON_REWARD_EXP_UNIT", 20 }, { "WARFARE_DUNGEON_REWARD_EXP_COMPANY", 10 } }),
    buff(3, "SPARE_PARTS", 4320, { { "BASE_FACTORY_CRAFT_CREDIT_DISCOUNT", 10 }, { "BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT", 10 } }),
    buff(4, "GUILD_SUPPLY", 10080, { { "WARFARE_DUNGEON_ZERODUZE_DISCOUNT", 10 } }, GUILD),
    buff(5, "GOOD_CONTACTS", 1440, { { "WORLDMAP_MISSION_COMPLETE_RATIO_BONUS", 10 } }, PLAIN),
    buff(6, "SECOND_SHIFT", 1440, { { "PVP_POINT_CHARGE", 20 } }, PLAIN),
    buff(7, "BRASS_PLATE", 10080, { { "WARFARE_DUNGEON_REWARD_EXP_COMPANY", 20 } }, GUILD),
    buff(8, "SCRAP_YARD", 10080, { { "BASE_FACTORY_CRAFT_CREDIT_DISCOUNT", 10 } }, GUILD),
    buff(9, "TUNING_CLUB", 10080, { { "BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT", 10 } }, GUILD),
    buff(10, "SOUP_KITCHEN", 10080, { { "BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT", 10 } }, GUILD),
    buff(11, "SHARED_FUEL", 10080, { { "WARFARE_ZERODUZE_DISCOUNT", 10 } }, GUILD),
}
