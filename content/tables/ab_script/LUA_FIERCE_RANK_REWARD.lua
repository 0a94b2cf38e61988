-- Bands by place, then by share of all players, each with its quartz. One must reach down to 100 percent.
FIERCE_RANK_REWARD_TEMPLET = {}

for id, band in ipairs { { false, 1, 1000 }, { false, 10, 600 }, { true, 10, 400 }, { true, 50, 200 }, { true, 100, 100 } } do
    local row = {
        FierceRankRewardID = id, FierceRankRewardGroupID = 1, ShowIndex = id, PercentCheck = band[1], RankValue = band[2],
        RankDescStrID = band[1] and "SI_PF_FIERCE_RANK_DESC_01" or "SI_PF_FIERCE_BATTLE_RANK_IN_DESC",
    }
    for line = 1, 5 do
        row["RankRewardType_" .. line] = line == 1 and "RT_MISC" or "RT_NONE"
        row["RankRewardID_" .. line] = line == 1 and 101 or 0
        row["RankRewardQuantity_" .. line] = line == 1 and band[3] or 0
    end
    FIERCE_RANK_REWARD_TEMPLET[id] = row
end
