local FALLEN, GONE = 21, 22

-- Without a number of companies it is fought alone.
local function raid(id, name, dungeon, level, difficulty, companies)
    local row = {
        m_StageID = id, m_StageStrID = "RAID_" .. name, m_DungeonID = dungeon, m_DungeonStrID = "ZVM_DUNGEON_RAID_" .. name,
        m_FaceCardName = "FACE_CARD_" .. name, m_EventPointColorName = "EVENT_THUMBNAIL_POINT_" .. difficulty,
        GuideShortCut = "BOSS_" .. name,
        m_RaidLevel = level, m_Difficulty = difficulty, m_RaidTryCount = 3, Attend_Limit = companies,
        m_StageReqItemID = 2, m_StageReqItemCount = level,
        m_RewardRaidPoint_Victory = 5 * level, m_RewardRaidPoint_Fail = level,
    }
    for role, group in pairs {
        Ace = FALLEN, Finder = FALLEN, Entry = FALLEN, Victory = FALLEN, Finder_Victory = FALLEN, Entry_Victory = FALLEN,
        Fail = GONE, Finder_Fail = GONE, Entry_Fail = GONE,
    } do
        row["m_RewardRaidGroupID_" .. role] = group
    end
    return row
end

m_RaidTemplet = {
    raid(8001, "NIGHT_CRANE", 3201, 16, "EASY", 10),
    raid(8002, "FIGUREHEAD", 3202, 31, "NORMAL", 10),
    raid(8003, "LAMP_WHALE", 3203, 44, "HARD", 10),
    raid(8004, "CHANDELIER", 3204, 58, "HARD", 10),
    raid(8005, "DROWNED_DIVER", 3205, 25, "NORMAL"),
}
