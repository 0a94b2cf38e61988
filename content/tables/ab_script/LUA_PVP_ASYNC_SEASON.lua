-- One row for each of the seasons that LUA_INTERVAL_TEMPLET_V2 has dates for.
local NAMES = { "FOG", "TIDE", "STORM", "BELL" }

PVP_ASYNC_SEASON = {}
for season = 1, Seasons(91) do
    PVP_ASYNC_SEASON[season] = {
        m_Season = season,
        m_SeasonName = "SI_SEASON_" .. NAMES[(season - 1) % 4 + 1],
        m_SeasonLobbyName = "DEFAULT",
        m_bSeasonLobbyPrefab = true,
        m_RankGroup = 1,
        m_SeasonDateStrID = "INTERVAL_PVP_" .. season,
        m_RankGroupDateStrID = "INTERVAL_PVP_RANKING_" .. season,
    }
end
