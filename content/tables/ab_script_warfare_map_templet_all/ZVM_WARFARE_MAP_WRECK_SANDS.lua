-- The Anvil on the far sands is only the bait.
local rows = {
    "D.k.#..$.",
    "D..#..k..",
    ".+...?..F",
    "A.#.k.#..",
    "A....#.r.",
    ".Ds.?..k.",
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
    k = { m_DungeonStrID = "ZVM_DUNGEON_WF_WRECK_KEGS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NEAREST_ATK" },
    F = { m_DungeonStrID = "ZVM_DUNGEON_WF_WRECK_ANVIL", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE", m_bFlagDungeon = true,
        DungeonChange = { Condition = "WFC_ON_DEATH", StrID = "ZVM_DUNGEON_WF_WRECK_LUCAN", ActionType = "NWEAT_NEAREST_ATK", Flag = true } },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
