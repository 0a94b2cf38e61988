local CREDITS, WELFARE_POINT, UNION_POINT, QUARTZ, GUILD_EXP = 1, 23, 24, 101, 503

local function donation(id, name, item, count, worth)
    return {
        ID = id,
        m_DonateImgFileName = "DONATION_" .. name,
        m_DonateText = "SI_GUILD_DONATION_" .. name,
        m_DonateRequireItemID = item,
        m_DonateRequireItemValue = count,
        m_RewardType_1 = "RT_MISC", m_RewardID_1 = WELFARE_POINT, m_RewardValue_1 = 10 * worth,
        m_RewardType_2 = "RT_MISC", m_RewardID_2 = UNION_POINT, m_RewardValue_2 = 100 * worth,
        m_RewardType_3 = "RT_MISC", m_RewardID_3 = GUILD_EXP, m_RewardValue_3 = 50 * worth,
    }
end

GUILD_DONATION_TEMPLET = {
    donation(1, "COFFEE", CREDITS, 10000, 1),
    donation(2, "DINNER", QUARTZ, 30, 3),
    donation(3, "RENT", QUARTZ, 100, 10),
}
