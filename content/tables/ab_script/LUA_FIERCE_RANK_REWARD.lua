-- Bands by place, then by share of all players. One must reach down to 100 percent.
local BOUNTY, QUARTZ, CREDIT, CONTRACT, LAST_LIGHT = 27, 101, 1, 1021, 3131

-- Rows are { by share, down to, text, { item, count }... }.
FIERCE_RANK_REWARD_TEMPLET = {}

for id, band in ipairs {
    { false, 1, "FIRST", { LAST_LIGHT, 1 }, { QUARTZ, 1000 }, { BOUNTY, 600 }, { CONTRACT, 1 }, { CREDIT, 500000 } },
    { false, 3, "TOP3", { LAST_LIGHT, 1 }, { QUARTZ, 800 }, { BOUNTY, 500 }, { CREDIT, 400000 } },
    { false, 10, "TOP10", { LAST_LIGHT, 1 }, { QUARTZ, 600 }, { BOUNTY, 400 }, { CREDIT, 300000 } },
    { true, 10, "SHARE", { QUARTZ, 400 }, { BOUNTY, 300 }, { CREDIT, 250000 } },
    { true, 25, "SHARE", { QUARTZ, 300 }, { BOUNTY, 240 }, { CREDIT, 200000 } },
    { true, 50, "SHARE", { QUARTZ, 200 }, { BOUNTY, 180 }, { CREDIT, 150000 } },
    { true, 100, "EVERYBODY", { QUARTZ, 100 }, { BOUNTY, 120 }, { CREDIT, 100000 } },
} do
    local row = {
        FierceRankRewardID = id, FierceRankRewardGroupID = 1, ShowIndex = id, PercentCheck = band[1], RankValue = band[2],
        RankDescStrID = "SI_FIERCE_RANK_" .. band[3],
    }
    for line = 1, 5 do
        local reward = band[line + 3] or { 0, 0 }
        row["RankRewardType_" .. line] = reward[1] > 0 and "RT_MISC" or "RT_NONE"
        row["RankRewardID_" .. line], row["RankRewardQuantity_" .. line] = reward[1], reward[2]
    end
    FIERCE_RANK_REWARD_TEMPLET[id] = row
end
