-- What a level-up package sends at each player level. A product names its package by m_PurchaseEventValue.
local QUARTZ, CONTRACT_DOC = 101, 1001

LEVELUP_PACKAGE_TEMPLET = {}

for step, level in ipairs({ 5, 10, 20, 30, 40 }) do
    LEVELUP_PACKAGE_TEMPLET[step] = {
        m_PackageID = 1,
        m_LevelRequire = level,
        m_RewardType_1 = "RT_MISC", m_RewardID_1 = QUARTZ, m_FreeValue_1 = 100 * step,
        m_RewardType_2 = "RT_MISC", m_RewardID_2 = CONTRACT_DOC, m_FreeValue_2 = step,
        m_MailTitle = "SI_SHOP_LEVEL_UP_NAME",
        m_MailDesc = "SI_SHOP_STEP_MAIL_DESC",
    }
end
