-- What can come onto a player's supply shelf. The server draws nine of these, and a discount for each.
local CREDIT, INFORMATION, QUARTZ = 1, 3, 101

SHOP_SUPPLY_TEMPLET = {}

local function offer(type, id, count, priceItem, price)
    local index = #SHOP_SUPPLY_TEMPLET + 1
    SHOP_SUPPLY_TEMPLET[index] = { IDX = index, m_ItemType = type, m_ItemID = id, m_Count = count, m_PriceItemID = priceItem, m_Price = price }
end

offer("RT_MISC", 1001, 1, CREDIT, 60000) -- contract
offer("RT_MISC", 1012, 2, CREDIT, 12000) -- instant craft
offer("RT_MISC", 1013, 2, CREDIT, 24000) -- tuning kit
offer("RT_MISC", 1018, 5, CREDIT, 15000) -- training data
offer("RT_MISC", 1019, 1, QUARTZ, 40) -- advanced training data
offer("RT_MISC", 1031, 10, CREDIT, 6000) -- canned coffee
offer("RT_MISC", 1032, 3, CREDIT, 9000) -- late dinner
offer("RT_MISC", 1061, 10, CREDIT, 8000) -- lamp glass
offer("RT_MISC", 1062, 10, CREDIT, 8000) -- signal wire
offer("RT_MISC", 1063, 10, CREDIT, 8000) -- brass gear
offer("RT_MISC", 1064, 1, QUARTZ, 90) -- night core
offer("RT_MISC", 1071, 10, CREDIT, 10000) -- hull plate
offer("RT_MISC", 2002, 1, QUARTZ, 120) -- armoury crate
offer("RT_MISC", 11004, 5, INFORMATION, 150) -- Ilse's pieces
offer("RT_UNIT", 1003, 1, INFORMATION, 60) -- Tobin
