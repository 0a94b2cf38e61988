-- They want the beacon, and go round whoever is in their way.
local rows = {
    "B..#...m",
    ".D...#..",
    ".#D.r..v",
    ".D...#..",
    "s.D#...m",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    r = { m_TileType = "NWMTT_REPAIR" },
    s = { m_TileType = "NWMTT_RESUPPLY" },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    B = { m_TileLoseType = "WFC_TILE_ENTER" },
    m = { m_DungeonStrID = "ZVM_DUNGEON_WF_BEACON_MOTHS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_FIND_LOSE_TILE" },
    v = { m_DungeonStrID = "ZVM_DUNGEON_WF_BEACON_VEIL", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE",
        DungeonChange = { Condition = "WFC_PHASE", Value = 5, StrID = "ZVM_DUNGEON_WF_BEACON_MOTHS", ActionType = "NWEAT_FIND_LOSE_TILE" } },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
