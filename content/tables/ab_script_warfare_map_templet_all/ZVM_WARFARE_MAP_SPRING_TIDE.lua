-- The whole bay. The tide takes the sandbank in the sixth turn.
local rows = {
    "D..#..g..!",
    "D.r...#...",
    "..#.~~..l.",
    "A...~~..#F",
    "..s.?..l..",
    "D.#...#...",
    "D..+..b..$",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    ["+"] = { m_TileType = "NWNTT_SERVICE" },
    r = { m_TileType = "NWMTT_REPAIR" },
    s = { m_TileType = "NWMTT_RESUPPLY" },
    ["$"] = { m_TileType = "NWNTT_CHEST" },
    ["?"] = { TileChange = { Condition = "WFC_PHASE", Value = 0, Type = "NWNTT_CHEST", Rate = 50 } },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    A = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_ASSAULT" },
    ["~"] = { TileChange = { Condition = "WFC_PHASE", Value = 6, Type = "NWMTT_DISABLE", Rate = 100 } },
    ["!"] = { m_TileType = "NWMTT_INCR", m_SummonConditionValue = 7, m_SummonDungeonStrID = "ZVM_DUNGEON_WF_TIDE_BEARERS",
        m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NEAREST_ATK" },
    g = { m_DungeonStrID = "ZVM_DUNGEON_WF_TIDE_BEARERS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE" },
    b = { m_DungeonStrID = "ZVM_DUNGEON_WF_TIDE_BEARERS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NEAREST_ATK" },
    l = { m_DungeonStrID = "ZVM_DUNGEON_WF_TIDE_LANTERN", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_ONLY_FLAG_SHIP_ATK", m_BattleConditionStrID = "BC_RAIN" },
    F = { m_DungeonStrID = "ZVM_DUNGEON_WF_TIDE_MAYOR", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE", m_bFlagDungeon = true },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
