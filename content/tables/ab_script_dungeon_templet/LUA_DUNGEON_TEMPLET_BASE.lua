-- Every battle against the dungeon's own side. Who comes, and when, stands in the file named after it.

local CREDIT, FIRST_LEVEL_CREDIT = 40, 800

local function dungeon(id, name, level, row)
    row.m_DungeonID = id
    row.m_DungeonStrID = "ZVM_DUNGEON_" .. name
    row.m_DungeonTempletFileName = "LUA_DUNGEON_" .. name
    row.m_DungeonMapStrID = "AB_MAP_" .. row.map
    row.map = nil
    row.m_DungeonLevel = level
    row.m_DungeonName = "SI_DUNGEON_" .. name .. "_NAME"
    row.m_DungeonDesc = "SI_DUNGEON_" .. name .. "_DESC"
    row.m_DungeonIcon = "DUNGEON_ICON_" .. name
    row.m_DungeonType = row.m_DungeonType or "NDT_WAVE"
    row.m_DGRecommendFightPower = row.m_DGRecommendFightPower or 2000 + level * 700
    return row
end

-- A dungeon of the story: it pays, and has two missions.
local function story(id, name, level, row)
    row.m_RewardUserEXP = 20 + level
    row.m_RewardUnitEXP = 100 + level * 20
    row.m_RewardCredit_Min = FIRST_LEVEL_CREDIT + level * CREDIT
    row.m_RewardCredit_Max = row.m_RewardCredit_Min * 5 // 4
    row.m_RewardInformation_Min = level // 10
    row.m_RewardInformation_Max = 1 + level // 10
    row.m_RewardMultiplyMax = 3
    row.m_RewardGroupID_1, row.m_fRewardRate_1 = level < 12 and 1 or 2, 8000
    row.m_RewardGroupID_2, row.m_fRewardRate_2 = level < 20 and 3 or 4, 2500
    row.m_DGMissionType_1 = "DGMT_SHIP_HP_DAMAGE"
    row.m_DGMissionValue_1 = 30
    row.m_DGMissionType_2 = row.m_DGMissionType_2 or "DGMT_TIME"
    row.m_DGMissionValue_2 = row.m_DGMissionValue_2 or 120
    return dungeon(id, name, level, row)
end

-- The battle of another dungeon, as a step of a run or a palace.
local function again(id, name, original, level, row)
    dungeon(id, original, level, row)
    row.m_DungeonStrID = "ZVM_DUNGEON_" .. name
    return row
end

m_dicZVMDungeonTempletByStrID = {
    -- The prologue lends its squad.
    dungeon(1004, "PROLOGUE", 1, { map = "NIGHT_STREET", m_UseEventDeck = 1, m_RewardUserEXP = 20 }),

    story(1101, "LAST_TRAM", 1, { map = "NIGHT_STREET" }),
    story(1102, "WET_STREETS", 4, { map = "NIGHT_STREET" }),
    story(1103, "ROOF_BIRDS", 8, { map = "NIGHT_STREET", m_DGMissionType_2 = "DGMT_DECKCOUNT_RANGER", m_DGMissionValue_2 = 2 }),
    story(1104, "FISH_MARKET", 12, { map = "NIGHT_MARKET" }),
    story(1105, "TOLL_BRIDGE", 16, { map = "OLD_BRIDGE", m_DungeonType = "NDT_BOSS_KILL", m_fGameTime = 180 }),
    story(1106, "NIGHT_SHIFT", 21, { map = "HARBOUR", m_DGMissionType_2 = "DGMT_COST", m_DGMissionValue_2 = 40 }),
    story(1107, "CHOIR_PRACTICE", 26, { map = "OLD_BRIDGE" }),
    story(1108, "STOLEN_SHIP", 31, { map = "HARBOUR", m_DungeonType = "NDT_BOSS_KILL", m_fGameTime = 180 }),
    story(1109, "CURFEW", 37, { map = "NIGHT_STREET", m_BattleConditionStrID = "BC_FOG" }),
    story(1110, "TOWN_HALL", 44, { map = "TOWN_HALL", m_DungeonType = "NDT_BOSS_KILL", m_fGameTime = 240, m_Intro = "ab_loading@PHASE_TRANSITION" }),

    again(2101, "WAY_HOME_1", "FISH_MARKET", 16, { map = "HARBOUR" }),
    again(2102, "WAY_HOME_2", "TOLL_BRIDGE", 18, { map = "OLD_BRIDGE", m_DungeonType = "NDT_BOSS_KILL" }),
    again(3101, "BELFRY_1", "CHOIR_PRACTICE", 28, { map = "OLD_BRIDGE" }),
    again(3102, "BELFRY_2", "TOLL_BRIDGE", 32, { map = "OLD_BRIDGE", m_DungeonType = "NDT_BOSS_KILL" }),

    -- On the tiles of a warfare's map.
    again(7101, "CANAL_PATROL", "FISH_MARKET", 18, { map = "OLD_BRIDGE" }),
    again(7102, "CANAL_LOCK", "TOLL_BRIDGE", 22, { map = "OLD_BRIDGE", m_DungeonType = "NDT_BOSS_KILL" }),

    -- For developers, and for trying out a unit.
    dungeon(9001, "TEST", 1, { map = "NIGHT_STREET", m_DungeonType = "NDT_BOSS_KILL" }),
    { m_DungeonID = 9002, m_DungeonStrID = "ZVM_BATTLE_PRACTICE", m_DungeonTempletFileName = "LUA_BATTLE_PRACTICE",
        m_DungeonMapStrID = "AB_MAP_NIGHT_STREET", m_DungeonType = "NDT_BOSS_KILL", m_DungeonName = "SI_DUNGEON_PRACTICE_NAME", m_DungeonDesc = "SI_DUNGEON_PRACTICE_DESC" },
}
