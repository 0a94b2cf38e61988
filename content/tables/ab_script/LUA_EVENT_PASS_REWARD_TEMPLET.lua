-- A group lists its levels in order, from 1. Rewards are { type, id, count }.
local function item(id, count) return { "RT_MISC", id, count } end

local LAST = 50

EVENT_PASS_REWARD_TEMPLET = {}

-- The seasons differ in one reward of five on either track, and in who comes at the end of the core track.
local function season(group, normalExtra, coreExtra, guest)
    local normals = { item(1, 4000), item(2, 120), item(1018, 5), normalExtra, item(1001, 1) }
    local cores = { item(1, 12000), item(101, 40), item(1019, 3), coreExtra, item(1034, 1) }
    for level = 1, LAST do
        local normal = normals[(level - 1) % #normals + 1]
        local core = level == LAST and { "RT_UNIT", guest, 1 } or cores[(level - 1) % #cores + 1]
        table.insert(EVENT_PASS_REWARD_TEMPLET, {
            PassRewardGroupID = group, PassLevel = level,
            NormalRewardItemType = normal[1], NormalRewardItemID = normal[2], NormalRewardItemCount = normal[3],
            CoreRewardItemType = core[1], CoreRewardItemID = core[2], CoreRewardItemCount = core[3],
        })
    end
end

season(1, item(1013, 2), item(1035, 1), 1016) -- for the workshop
season(2, item(1072, 2), item(1073, 1), 1035) -- for the ships
season(3, item(1032, 1), item(1032, 2), 1040) -- for talks
