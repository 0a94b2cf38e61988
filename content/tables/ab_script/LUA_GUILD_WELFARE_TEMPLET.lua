local WELFARE_POINT, UNION_POINT = 23, 24

local function welfare(id, category, buff, name, price)
    return {
        ID = id,
        m_OrderList = id,
        m_WelfareCategory = category,
        m_CompanyBuffID = buff,
        m_CompanyBuffGroupID = id,
        m_WelfareTextTitle = "SI_COMPANY_BUFF_" .. name .. "_TITLE",
        m_WelfareTextDesc = "SI_COMPANY_BUFF_" .. name .. "_DESC",
        m_WelfareRequireItemID = category == "GUILD" and UNION_POINT or WELFARE_POINT,
        m_WelfareRequireItemValue = price,
    }
end

GUILD_WELFARE_TEMPLET = {
    welfare(1, "PERSONAL", 1, "PAYDAY", 40),
    welfare(2, "PERSONAL", 2, "FIELD_SCHOOL", 40),
    welfare(3, "GUILD", 4, "GUILD_SUPPLY", 5000),
    welfare(4, "PERSONAL", 5, "GOOD_CONTACTS", 30),
    welfare(5, "PERSONAL", 6, "SECOND_SHIFT", 30),
    welfare(6, "GUILD", 7, "BRASS_PLATE", 4000),
    welfare(7, "GUILD", 8, "SCRAP_YARD", 3000),
    welfare(8, "GUILD", 9, "TUNING_CLUB", 3000),
    welfare(9, "GUILD", 10, "SOUP_KITCHEN", 3000),
    welfare(10, "GUILD", 11, "SHARED_FUEL", 5000),
}
