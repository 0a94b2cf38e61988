-- Recipes for better equipment: the core, what comes of it, and what is used up.
local NIGHT_CORE = 1064

-- The best weapon of a style becomes its relic.
local function relic(style, material)
    local weapon = 50100 + style * 1000
    return {
        UpgradeIDX = style,
        CoreEquipID = weapon + 4,
        UpgradeEquipID = weapon + 5,
        UpgradeReqResource = 500000,
        Material1_ItemType = "RT_MISC", Material1_ItemID = material, Material1_ItemCount = 100,
        Material2_ItemType = "RT_MISC", Material2_ItemID = NIGHT_CORE, Material2_ItemCount = 10,
    }
end

ITEM_EQUIP_UPGRADE = { relic(1, 1061), relic(2, 1062), relic(3, 1063) }
