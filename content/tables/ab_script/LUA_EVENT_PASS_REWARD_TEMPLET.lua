-- A group lists its levels in order, from 1. Rewards are { type, id, count }.
local function item(id, count) return { "RT_MISC", id, count } end

local NORMAL = { item(1, 10000), item(2, 120), item(1018, 5), item(1013, 2), item(1001, 1) }
local CORE = { item(1, 30000), item(101, 40), item(1019, 3), item(1035, 1), item(1034, 1) }
local LAST = 50

EVENT_PASS_REWARD_TEMPLET = {}

for level = 1, LAST do
    local normal = NORMAL[(level - 1) % #NORMAL + 1]
    local core = level == LAST and { "RT_UNIT", 1016, 1 } or CORE[(level - 1) % #CORE + 1]
    EVENT_PASS_REWARD_TEMPLET[level] = {
        PassRewardGroupID = 1, PassLevel = level,
        NormalRewardItemType = normal[1], NormalRewardItemID = normal[2], NormalRewardItemCount = normal[3],
        CoreRewardItemType = core[1], CoreRewardItemID = core[2], CoreRewardItemCount = core[3],
    }
end
