-- What each mold can give, for the crafting screen. The odds are in LUA_RANDOM_ITEM_BOX.
RANDOM_MOLD_BOX = {}

local function gives(mold, kind, ids)
    for _, id in ipairs(ids) do
        table.insert(RANDOM_MOLD_BOX, { IDX = #RANDOM_MOLD_BOX + 1, m_RewardGroupID = mold, m_RewardType = kind, m_RewardID = id })
    end
end

for style = 1, 3 do
    for slot = 1, 3 do
        local first = 50000 + style * 1000 + slot * 100
        gives(70000 + style * 10 + slot, "RT_EQUIP", { first + 1, first + 2, first + 3, first + 4 })
    end
end

gives(70101, "RT_EQUIP", { 59001, 59002, 59003, 59004 })
gives(70201, "RT_EQUIP", { 51154, 51354 })
gives(70301, "RT_EQUIP", { 51105, 52105, 53105 })
gives(70401, "RT_MISC", { 1018, 1019 })
gives(70501, "RT_MISC", { 1071, 1072, 1073 })
