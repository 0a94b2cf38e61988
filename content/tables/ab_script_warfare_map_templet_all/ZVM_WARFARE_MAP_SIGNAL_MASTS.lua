-- Three masts have to fall before the fog lifts. It comes to the middle one first.
local rows = {
    "..t.r.",
    "D.#..t",
    "DD.f.#",
    "A.#..t",
    "..c.s.",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    r = { m_TileType = "NWMTT_REPAIR" },
    s = { m_TileType = "NWMTT_RESUPPLY" },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    A = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_ASSAULT" },
    t = { m_DungeonStrID = "ZVM_DUNGEON_WF_MAST_CHOIR", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NONE", m_bTargetUnit = true },
    c = { m_DungeonStrID = "ZVM_DUNGEON_WF_MAST_COLLECTORS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NEAREST_ATK" },
    f = { m_DungeonStrID = "ZVM_DUNGEON_WF_MAST_COLLECTORS", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE", m_BattleConditionStrID = "BC_FOG" },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
