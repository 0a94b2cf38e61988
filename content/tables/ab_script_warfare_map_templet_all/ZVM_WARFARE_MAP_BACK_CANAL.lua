-- The first map: one squad, one way round the warehouse.
local rows = {
    "D.h.$",
    ".#.#.",
    "..+.F",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    ["+"] = { m_TileType = "NWNTT_SERVICE" },
    ["$"] = { m_TileType = "NWNTT_CHEST" },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    h = { m_DungeonStrID = "ZVM_DUNGEON_WF_CANAL_HUSKS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE" },
    F = { m_DungeonStrID = "ZVM_DUNGEON_WF_CANAL_BIRDS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NONE", m_bFlagDungeon = true },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
