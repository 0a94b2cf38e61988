-- Hold the pier head. Whoever is driven off it comes back from the sea.
local rows = {
    "D..?...",
    "D.#...p",
    "..+H..#",
    "A.#..a.",
    "D..$..!",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    ["+"] = { m_TileType = "NWNTT_SERVICE" },
    ["$"] = { m_TileType = "NWNTT_CHEST" },
    ["?"] = { TileChange = { Condition = "WFC_PHASE", Value = 0, Type = "NWNTT_CHEST", Rate = 50 } },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    A = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_ASSAULT" },
    H = { m_TileWinType = "WFC_PHASE_TILE_HOLD" },
    ["!"] = { m_TileType = "NWMTT_INCR", m_SummonCondition = "SUMMONEE_IS_DEAD", m_SummonDungeonStrID = "ZVM_DUNGEON_WF_PIER_STOWAWAYS",
        m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_FIND_WIN_TILE" },
    p = { m_DungeonStrID = "ZVM_DUNGEON_WF_PIER_STOWAWAYS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_FIND_WIN_TILE" },
    a = { m_DungeonStrID = "ZVM_DUNGEON_WF_PIER_ANVIL", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_FIND_WIN_TILE" },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
