-- One row for each of the seasons that LUA_INTERVAL_TEMPLET_V2 has dates for. Ids begin above 1, which is the leaderboard of guild levels.
local NAMES = { "FOG", "TIDE", "STORM", "BELL" }

GUILD_SEASON_TEMPLET = {}
for season = 1, Seasons(91) do
    GUILD_SEASON_TEMPLET[season] = {
        m_SeasonID = 100 + season,
        m_SeasonName = "SI_SEASON_" .. NAMES[(season - 1) % 4 + 1],
        m_SeasonBgPrefabName = "GUILD_COOP_TOWN",
        m_DateStrID = "INTERVAL_GUILD_" .. season,
        m_SeasonDungeonGroup = 1,
        m_SeasonRaidGroup = 1,
        m_SeasonRewardGroup = 1,
        m_OpenTag = "",
    }
end
