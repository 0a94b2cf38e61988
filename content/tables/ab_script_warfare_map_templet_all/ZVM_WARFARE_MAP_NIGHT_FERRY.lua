-- Across the bay to a ship that holds the landing, with hunters who care for the flagship alone.
local rows = {
    "D..c..?",
    "D#..#..",
    ".s....W",
    "A.#..h.",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    s = { m_TileType = "NWMTT_RESUPPLY" },
    ["?"] = { TileChange = { Condition = "WFC_PHASE", Value = 0, Type = "NWNTT_CHEST", Rate = 50 } },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    A = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_ASSAULT" },
    h = { m_DungeonStrID = "ZVM_DUNGEON_WF_FERRY_HUNTERS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_ONLY_FLAG_SHIP_ATK" },
    c = { m_DungeonStrID = "ZVM_DUNGEON_WF_FERRY_HUNTERS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_PATROL" },
    W = { m_TileWinType = "WFC_TILE_ENTER", m_DungeonStrID = "ZVM_DUNGEON_WF_FERRY_SWIFT", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE" },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
