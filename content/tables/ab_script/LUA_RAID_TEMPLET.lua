local STREET_FINDS, HARBOUR_FINDS, PLAIN_GEAR, GOOD_GEAR = 1, 2, 3, 4

local function raid(id, name, dungeon, level, difficulty)
    local row = {
        m_StageID = id, m_StageStrID = "RAID_" .. name, m_DungeonID = dungeon, m_DungeonStrID = "ZVM_DUNGEON_RAID_" .. name,
        m_RaidLevel = level, m_Difficulty = difficulty, m_RaidTryCount = 3, Attend_Limit = 10,
        m_StageReqItemID = 2, m_StageReqItemCount = level,
        m_RewardRaidPoint_Victory = 5 * level, m_RewardRaidPoint_Fail = level,
    }
    for role, group in pairs {
        Ace = GOOD_GEAR, Finder = PLAIN_GEAR, Entry = STREET_FINDS, Victory = HARBOUR_FINDS, Fail = STREET_FINDS,
        Finder_Victory = PLAIN_GEAR, Entry_Victory = HARBOUR_FINDS, Finder_Fail = STREET_FINDS, Entry_Fail = STREET_FINDS,
    } do
        row["m_RewardRaidGroupID_" .. role] = group
    end
    return row
end

m_RaidTemplet = {
    raid(8001, "NIGHT_CRANE", 3201, 16, "EASY"),
    raid(8002, "FIGUREHEAD", 3202, 31, "NORMAL"),
    raid(8003, "LAMP_WHALE", 3203, 44, "HARD"),
}
