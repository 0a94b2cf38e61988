-- What a consumer package sends once so much of an item has been spent. A product names its package by m_PurchaseEventValue.
local ZERODUZE, QUARTZ = 2, 101

ACQ_PACKAGE_TEMPLET = {}

for step, spent in ipairs({ 2000, 6000, 15000, 30000 }) do
    ACQ_PACKAGE_TEMPLET[step] = {
        m_PackageID = 1,
        ConsumeRequireItemID = ZERODUZE,
        ConsumeRequireItemValue = spent,
        m_RewardType_1 = "RT_MISC", m_RewardID_1 = QUARTZ, m_RewardValue_1 = 150 * step,
        m_MailTitle = "SI_SHOP_LONG_NIGHTS_NAME",
        m_MailDesc = "SI_SHOP_STEP_MAIL_DESC",
    }
end
