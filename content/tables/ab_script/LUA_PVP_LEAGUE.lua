-- The ladder of the league: emblem, the score at which it begins, and what a defeat costs. At its foot the draft decides, not the equipment.
PVP_LEAGUE = {}

for tier, row in ipairs {
    { "DIAMOND", 0, 0 },
    { "MASTER", 500, 10 },
    { "GRANDMASTER", 1000, 20 },
    { "CHALLENGER", 1500, 25 },
} do
    PVP_LEAGUE[tier] = {
        m_RankGroup = 1,
        m_LeagueTier = tier,
        m_LeagueName = "SI_PVP_TIER_" .. row[1],
        m_LeagueTierIcon = "LTI_" .. row[1],
        m_LeagueTierIconNumber = 0,
        m_LeagueType = "LEAGUE_TYPE_NORMAL",
        m_bLeagueDemote = tier > 1,
        m_LeaguePointReq = row[2],
        m_GameStatRateID = tier == 1 and "PVP_FAIR" or "PVP",
        m_LoseScoreDeduction = row[3],
        m_RewardPVPPointWeekly = 300 * tier,
        m_RewardCashSeason = 400 * tier,
        m_RewardPVPPointSeason = 2000 * tier,
    }
end
