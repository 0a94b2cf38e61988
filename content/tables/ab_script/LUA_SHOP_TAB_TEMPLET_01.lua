-- The shop's standing pages. A type is a heading, and its sub-indexes are the pages below it; "None" is a heading without a page.
local CREDIT, ZERODUZE, INFORMATION, PVP_POINT, BUSINESS_CARD, GUILD_POINT, BOUNTY, QUARTZ, MEDAL, CONTRACT_POINT = 1, 2, 3, 5, 8, 21, 27, 101, 102, 401
local DIVE_CORE, SHADOW_KEY, SHADOW_SHARD, RAID_COIN = 11, 19, 20, 28

local function tab(type, subIndex, name, icon, display, resources, row)
    row = row or {}
    row.m_TabID, row.m_TabSubIndex, row.m_TabName, row.m_ShopDisplay = type, subIndex, "SI_SHOP_TAB_" .. name, display
    row.m_TabImageSelect = icon and "kit@ICON_" .. icon
    row.m_TopBannerText = display ~= "None" and display ~= "Main" and "SI_SHOP_TAB_" .. name .. "_NOTE" or nil
    for number, item in ipairs(resources) do
        row["m_ResourceTypeID_" .. number] = item
    end
    return row
end

m_ShopTabTable = {
    tab("TAB_MAIN", 0, "FEATURED", "STAR", "Main", { ZERODUZE, CREDIT, QUARTZ }, { m_PackageGroupID = "FRONT" }),

    tab("TAB_PACKAGE", 0, "PACKAGES", "GIFT", "None", {}),
    tab("TAB_PACKAGE", 1, "OFFERS", nil, "Card", { CREDIT, QUARTZ }),
    tab("TAB_PACKAGE", 2, "OWN_CHOICE", nil, "CustomPackage", { CREDIT, QUARTZ }),
    tab("TAB_PACKAGE", 3, "GROWTH", nil, "FullDisplay", { ZERODUZE, QUARTZ }, { m_SpecialColorCode = "A46BF2" }),

    tab("TAB_RESOURCE", 0, "RESOURCES", "BOX", "None", {}),
    tab("TAB_RESOURCE", 1, "DAILY", nil, "Item_Extend", { ZERODUZE, CREDIT, QUARTZ }),
    tab("TAB_RESOURCE", 2, "MATERIALS", nil, "Item_Extend", { INFORMATION, CREDIT, QUARTZ }),
    tab("TAB_RESOURCE", 3, "WEEKLY", nil, "Bundle", { CREDIT }, { m_bBundlePurchase = true }),
    tab("TAB_RESOURCE", 4, "SHIPS", nil, "Item_Extend", { INFORMATION, CREDIT }),

    tab("TAB_HR", 0, "RECRUITMENT", "UNITS", "Item_Extend", { INFORMATION, CREDIT, QUARTZ }),
    tab("TAB_SUPPLY", 0, "SUPPLY", "REFRESH", "Item_Extend", { INFORMATION, CREDIT, QUARTZ }),
    tab("TAB_CASH", 0, "QUARTZ", "PLUS", "Card", { MEDAL, QUARTZ }, { m_HideWhenSoldOut = true }),

    tab("TAB_SKIN", 0, "SKINS", "USER", "Skin", { QUARTZ }),
    tab("TAB_INTERIOR", 0, "OFFICE", "BUILDING", "None", {}),
    tab("TAB_INTERIOR", 1, "FURNITURE", nil, "Interior", { CREDIT, QUARTZ }),
    tab("TAB_INTERIOR", 2, "ROOMS", nil, "InteriorPackage", { CREDIT, QUARTZ }),
    tab("TAB_FUNCTION", 0, "PROFILE", "CHAT", "Item_Extend", { CREDIT, QUARTZ }),

    tab("TAB_EXCHANGE_TASK_PLANET", 0, "AGENCY", "MEDAL", "Item_Extend", { CONTRACT_POINT }),
    tab("TAB_EXCHANGE_REMOVE_CARD", 0, "LEADS", "SEARCH", "Item", { INFORMATION }),
    tab("TAB_PVP", 0, "GAUNTLET", "TROPHY", "Chain", { PVP_POINT }, { m_bTabChain = true, m_ResetDays = "1,15" }),
    tab("TAB_SEASON_FIERCE_POINT", 0, "BOUNTY", "SKULL", "Item", { BOUNTY }),
    tab("TAB_EXCHANGE_OFFICE", 0, "HOUSEWARES", "HOME", "None", {}),
    tab("TAB_EXCHANGE_OFFICE", 1, "HOUSEWARES_HARBOUR", "SHIP", "Interior", { BUSINESS_CARD }),
    tab("TAB_EXCHANGE_OFFICE", 2, "HOUSEWARES_OFFICE", "BUILDING", "Interior", { BUSINESS_CARD }),
    tab("TAB_EXCHANGE_OFFICE", 3, "HOUSEWARES_PARLOUR", "HEART", "Interior", { BUSINESS_CARD }),
    tab("TAB_EXCHANGE_OFFICE", 4, "HOUSEWARES_ROOF", "HOME", "Interior", { BUSINESS_CARD }),
    tab("TAB_EXCHANGE_GUILD_COIN", 0, "GUILD", "GUILD", "Item", { GUILD_POINT }),
    tab("TAB_EXCHANGE_RAID_COIN", 0, "RAIDS", "TARGET", "Item", { RAID_COIN }),
    tab("TAB_EXCHANGE_DIVE_CORE", 0, "DIVES", "DIVE", "Item", { DIVE_CORE }),
    tab("TAB_EXCHANGE_SHADOW_COIN", 0, "PALACE", "EYE", "Item", { SHADOW_KEY, SHADOW_SHARD }),
}
