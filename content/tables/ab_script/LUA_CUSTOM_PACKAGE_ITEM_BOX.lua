-- What the player can pick for a custom package: one of each group that its item names in m_CustomRewardGroupID.
CUSTOM_PACKAGE_ITEM_BOX = {}

-- Choices are { item, count }.
local function group(id, choices)
    for place, choice in ipairs(choices) do
        table.insert(CUSTOM_PACKAGE_ITEM_BOX, {
            m_CustomRewardGroupID = id,
            m_Index = place - 1,
            m_RewardType = "RT_MISC",
            m_RewardID = choice[1],
            m_FreeValue = choice[2],
        })
    end
end

group(1, { { 1, 50000 }, { 2, 3000 }, { 3, 500 } })
group(2, { { 1061, 40 }, { 1062, 40 }, { 1063, 40 }, { 1013, 8 } })
