-- Patrols come through the sluice as long as nobody stands in it.
local rows = {
    "D.#?p.",
    "D..p.F",
    "A+#..!",
}

local legend = {
    ["."] = {},
    ["#"] = { m_TileType = "NWMTT_DISABLE" },
    ["+"] = { m_TileType = "NWNTT_SERVICE" },
    ["?"] = { TileChange = { Condition = "WFC_PHASE", Value = 0, Type = "NWNTT_CHEST", Rate = 50 } },
    D = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_DIVE" },
    A = { m_ZVM_WARFARE_SPAWN_POINT_TYPE = "NWSPT_ASSAULT" },
    p = { m_DungeonStrID = "ZVM_DUNGEON_WF_LOCK_PATROL", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NEAREST_ATK" },
    ["!"] = { m_TileType = "NWMTT_INCR", m_SummonConditionValue = 3, m_SummonDungeonStrID = "ZVM_DUNGEON_WF_LOCK_PATROL",
        m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_NEAREST_ATK" },
    F = { m_DungeonStrID = "ZVM_DUNGEON_WF_LOCK_KEEPER", m_ZVM_WARFARE_ENEMY_ACTION_TYPE = "NWEAT_DEFENSE", m_bFlagDungeon = true,
        BattleConditionChange = { Condition = "WFC_PHASE", Value = 4, StrID = "BC_FOG" } },
}

ZVMWarfareMapTemplet = { m_MapSizeX = #rows[1], m_MapSizeY = #rows }
local tiles = table.concat(rows)
for i = 1, #tiles do
    ZVMWarfareMapTemplet["ZVMWarfareTile" .. i - 1] = legend[tiles:sub(i, i)]
end
