-- A session names one dungeon of each arena. In the first half of a season they are the easier ones; in between, both mix.
GUILD_DUNGEON_SCHEDULE_TEMPLET = {}

for session = 1, 13 do
    local row = { m_SeasonDungeonGroup = 1, m_SeasonSessionIndex = session }
    for arena = 1, 4 do
        -- One arena after the other becomes harder, from the fifth week on.
        row["m_UseSeasonDungeonID_" .. arena] = 3600 + arena + (session >= 4 + arena and 4 or 0)
    end
    GUILD_DUNGEON_SCHEDULE_TEMPLET[session] = row
end
