-- The shop's standing pages. A type is a heading, and its sub-indexes are the pages below it.
local CREDIT, ZERODUZE, PVP_POINT, QUARTZ, MEDAL, CONTRACT_POINT = 1, 2, 5, 101, 102, 401

local function tab(type, subIndex, name, display, resources, row)
    row = row or {}
    row.m_TabID, row.m_TabSubIndex, row.m_TabName, row.m_ShopDisplay = type, subIndex, "SI_SHOP_TAB_" .. name, display
    for number, item in ipairs(resources) do
        row["m_ResourceTypeID_" .. number] = item
    end
    return row
end

m_ShopTabTable = {
    tab("TAB_CASH", 0, "QUARTZ", "Card", { QUARTZ, MEDAL }),
    tab("TAB_PACKAGE", 0, "PACKAGES", "Card", { QUARTZ, MEDAL }),
    tab("TAB_PACKAGE", 1, "OWN_CHOICE", "CustomPackage", { QUARTZ, MEDAL }),
    tab("TAB_RESOURCE", 0, "RESOURCES", "Item", { CREDIT, ZERODUZE, QUARTZ }),
    tab("TAB_RESOURCE", 1, "WEEKLY", "Bundle", { CREDIT }, { m_bBundlePurchase = true }),
    tab("TAB_HR", 0, "RECRUITMENT", "Item", { QUARTZ, CONTRACT_POINT }),
    tab("TAB_SKIN", 0, "SKINS", "Skin", { QUARTZ }),
    tab("TAB_PVP", 0, "GAUNTLET", "Chain", { PVP_POINT }, { m_bTabChain = true, m_ResetDays = "1,15" }),
}
