-- How each contract is shown, and when it runs. CONTRACT_OPEN has the texts SI_CONTRACT_OPEN_NAME and _DESC and the banner
-- BANNER_CONTRACT_OPEN. What it costs and gives stands under the same id in LUA_CONTRACT or LUA_SELECTABLE_CONTRACT.
local UNITS, OPERATORS, HIDDEN = 1, 2, 3

CONTRACT_TAB = {}

local function tab(id, name, category, row)
    row.m_ContractID = id
    row.m_ContractStrID = "CONTRACT_" .. name
    row.m_ContractName = "SI_CONTRACT_" .. name .. "_NAME"
    row.m_ContractDesc = "SI_CONTRACT_" .. name .. "_DESC"
    row.m_MainBannerFileName = row.m_MainBannerFileName or "BANNER_CONTRACT_" .. name
    row.m_ContractBannerName = "SI_CONTRACT_" .. name .. "_SUBTITLE"
    row.m_ContractBannerDesc = "SI_CONTRACT_" .. name .. "_PITCH"
    row.m_Image = row.m_Image or "TAB_" .. name
    row.m_ContractCategory = category
    row.m_Order = #CONTRACT_TAB + 1
    row.m_bEnabled = true
    row.m_bPickUp = row.m_bPickUp or false
    row.m_DateStrID = row.m_DateStrID or "INTERVAL_PERMANENT"
    table.insert(CONTRACT_TAB, row)
end

tab(301, "FIRST_SQUAD", UNITS, { m_Priority = 2, m_MissionCountIgnore = true })
tab(102, "SUNA", UNITS, { m_bPickUp = true, m_Priority = 1, m_DateStrID = "INTERVAL_THIS_MONTH" })
tab(104, "CORDELIA", UNITS, { m_bPickUp = true, m_DateStrID = "INTERVAL_THIS_MONTH" })
tab(103, "LUCAN_UNLIT", UNITS, { m_bPickUp = true, m_DateStrID = "INTERVAL_THIS_WEEK" })
tab(101, "OPEN", UNITS, {})
tab(201, "OPERATORS", OPERATORS, {})

-- Stands on the event's page and has no banner.
tab(105, "ARCHIVE", HIDDEN, { m_OpenTag = "COLLECTION_EVENT", m_MissionCountIgnore = true, m_DateStrID = "INTERVAL_THIS_MONTH",
    m_MainBannerFileName = "BANNER_CONTRACT_OPEN", m_Image = "TAB_OPEN" })
