-- The ladder of ranked battles and of those against absent players. Tiers begin at multiples of ScoreMinIntervalUnit.
PVP_RANK = {}

local function emblem(name, kind, scores)
    for index, score in ipairs(scores) do
        local tier = #PVP_RANK + 1
        local division = #scores > 1 and #scores + 1 - index or 0
        PVP_RANK[tier] = {
            m_RankGroup = 1,
            m_LeagueTier = tier,
            m_LeagueName = "SI_PVP_TIER_" .. name .. (division > 0 and "_" .. division or ""),
            m_LeagueTierIcon = "LTI_" .. name,
            m_LeagueTierIconNumber = division,
            m_LeagueType = "LEAGUE_TYPE_" .. kind,
            m_bLeagueDemote = kind == "NORMAL",
            m_LeaguePointReq = score,
            m_GameStatRateID = kind == "NORMAL" and "PVP" or "PVP_FAIR",
            -- A new season takes half of all above 1000.
            LeagueDemotePoint = 1000 + math.max(0, score - 1000) // 2,
            m_RewardCashWeekly = 20 + 10 * tier,
            m_RewardPVPPointWeekly = 100 * tier,
            m_RewardCashSeason = 100 * tier,
            m_RewardPVPPointSeason = 500 * tier,
        }
    end
end

emblem("BRONZE", "START", { 0, 100, 200 })
emblem("SILVER", "NEWBIE", { 400, 600, 800 })
emblem("GOLD", "NORMAL", { 1000, 1300, 1600 })
emblem("PLATINUM", "NORMAL", { 2000, 2300, 2600 })
emblem("DIAMOND", "NORMAL", { 3000 })
emblem("MASTER", "NORMAL", { 3500 })
emblem("GRANDMASTER", "NORMAL", { 4000 })
emblem("CHALLENGER", "NORMAL", { 4500 })
