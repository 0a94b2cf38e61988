-- Operations on a map of tiles. Each map is a file of ab_script_warfare_map_templet_all.
m_dicZVMWarfareTemplet = {}

local CITY_FINDS, HARBOUR_FINDS, RARE_FINDS, CONTAINER = 1, 2, 6, 2

-- Its level is that of the strongest enemies on it, which its list shows too.
-- `face` stands for it in the lists, `shore` lies behind its water, `medals` are its two missions, { type, value }; `win` and `lose` are conditions with what they count.
local function warfare(id, name, level, squads, row)
    local short = {
        m_WarfareID = id, m_WarfareStrID = "ZVM_WARFARE_" .. name, m_WarfareName = "SI_WARFARE_" .. name,
        m_WarfareMapStrID = "ZVM_WARFARE_MAP_" .. name, m_WarfareLevel = level, m_UserTeamCount = squads, m_bFriendSummon = squads > 1,
        m_WFRecommendFightPower = 2200 + level * 580, m_ContainerGroupID = CONTAINER, m_RewardMultiplyMax = 3,
        m_WFWinCondition = "WFC_" .. row.win[1], m_WFWinValue = row.win[2] or 0,
        m_WFLoseCondition = "WFC_" .. row.lose[1], m_WFLoseValue = row.lose[2] or 0,
        m_WFMissionType_1 = "WFMT_" .. row.medals[1][1], m_WFMissionValue_1 = row.medals[1][2] or 0,
        m_WFMissionType_2 = "WFMT_" .. row.medals[2][1], m_WFMissionValue_2 = row.medals[2][2] or 0,
        m_RewardUserEXP = 100 + level * 20, m_RewardCredit_Min = 2000 + level * 120, m_RewardCredit_Max = 2500 + level * 150,
        m_RewardGroupID_1 = level < 12 and CITY_FINDS or level < 36 and HARBOUR_FINDS or RARE_FINDS, m_fRewardRate_1 = 8000,
        m_WarfareIcon = row.face, m_WarfareBG_Stop = row.shore or "SHORE_TOWN", m_WarfareBG_Playing = row.shore or "SHORE_TOWN",
        m_WarfareBGM = "UI_WARFARE",
    }
    table.insert(m_dicZVMWarfareTemplet, short)
end

warfare(7001, "BACK_CANAL", 8, 1, { face = "CROW",
    win = { "KILL_BOSS" }, lose = { "KILL_ALL" }, medals = { { "NO_SHIPWRECK" }, { "PHASE", 4 } } })
warfare(7002, "CANAL_DISTRICT", 16, 2, { face = "GUTTER_WALL",
    win = { "KILL_BOSS" }, lose = { "PHASE", 12 }, medals = { { "ALLKILL" }, { "PHASE", 6 } } })
warfare(7003, "NIGHT_FERRY", 28, 2, { face = "SHIP_SWIFT", shore = "SHORE_COAST",
    win = { "TILE_ENTER" }, lose = { "KILL_BOSS" }, medals = { { "NO_SHIPWRECK" }, { "PHASE", 6 } } })
warfare(7004, "SIGNAL_MASTS", 26, 3, { face = "HYMNAL", shore = "SHORE_COAST",
    win = { "KILL_TARGET", 3 }, lose = { "KILL_COUNT", 2 }, medals = { { "KILL", 5 }, { "NOSUPPLY_WIN" } } })
warfare(7005, "PIER_HEAD", 38, 3, { face = "STOWAWAY", shore = "SHORE_COAST",
    win = { "PHASE_TILE_HOLD", 3 }, lose = { "KILL_ALL" }, medals = { { "FIRST_ATTACK", 2 }, { "PHASE", 9 } } })
warfare(7006, "LAST_BEACON", 38, 3, { face = "MOTH", shore = "SHORE_COAST",
    win = { "KILL_ALL" }, lose = { "TILE_ENTER" }, medals = { { "NO_SHIPWRECK" }, { "FIRST_ATTACK", 3 } } })
warfare(7007, "WRECK_SANDS", 46, 4, { face = "SHIP_ANVIL", shore = "SHORE_COAST",
    win = { "KILL_BOSS" }, lose = { "PHASE", 16 }, medals = { { "KILL", 6 }, { "PHASE", 12 } } })
warfare(7008, "SPRING_TIDE", 52, 4, { face = "NIGHT_MAYOR", shore = "SHORE_COAST",
    win = { "KILL_BOSS" }, lose = { "KILL_ALL" }, medals = { { "NOSUPPLY_ALLKILL" }, { "PHASE", 14 } } })
