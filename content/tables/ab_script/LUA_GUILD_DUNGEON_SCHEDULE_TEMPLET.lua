-- A session names one dungeon of each arena. The second half of a season is harder.
GUILD_DUNGEON_SCHEDULE_TEMPLET = {}

for session = 1, 13 do
    local row = { m_SeasonDungeonGroup = 1, m_SeasonSessionIndex = session }
    for arena, dungeon in ipairs(session <= 6 and { 1102, 1103, 1104, 2101 } or { 1106, 1107, 1109, 3101 }) do
        row["m_UseSeasonDungeonID_" .. arena] = dungeon
    end
    GUILD_DUNGEON_SCHEDULE_TEMPLET[session] = row
end
