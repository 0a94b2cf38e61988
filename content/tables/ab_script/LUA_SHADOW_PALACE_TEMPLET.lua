SHADOW_PALACE_TEMPLET = {}

local KEY, SHARD, CREDIT, QUARTZ = 19, 20, 1, 101

local function palace(number, name, master, opens, power, shards, row)
    row.PALACE_ID, row.PALACE_NUM_UI, row.BATTLE_GROUP_ID = 1000 + number, number, number
    row.PALACE_NAME, row.PALACE_NAME_SUB = "SI_PALACE_" .. name .. "_NAME", "SI_PALACE_" .. name .. "_DESC"
    row.PALACE_IMG, row.BUTTON_Prefab = "AB_UNIT_FACE_CARD@FACE_CARD_" .. master, "SHADOW_PALACE_SLOT"
    row.STAGE_UNLOCK_REQ_TYPE, row.STAGE_UNLOCK_REQ_VALUE = "SURT_CLEAR_" .. opens[1], opens[2]
    row.STAGE_REQ_ITEM_ID, row.STAGE_REQ_ITEM_COUNT, row.m_RewardMultiplyMax = KEY, 1, 3
    row.RECOMMEND_OPERATION_POWER = power
    for n, reward in ipairs { { SHARD, shards }, { CREDIT, 400 * shards }, { QUARTZ, 10 * number } } do
        row["COMPLETE_REWARD_TYPE_" .. n], row["COMPLETE_REWARD_ID_" .. n], row["COMPLETE_REWARD_QUANTITY_" .. n] = "RT_MISC", reward[1], reward[2]
    end
    table.insert(SHADOW_PALACE_TEMPLET, row)
end

palace(1, "BELFRY", "CHANDELIER", { "DUNGEON", 1105 }, 23000, 30, { STAGE_MUSIC_NAME = "ROOM_404" })
palace(2, "DOORS", "LUCAN_UNLIT", { "PALACE", 1001 }, 27000, 50, { STAGE_MUSIC_NAME = "OLD_BRIDGE" })
palace(3, "THIRTEENTH_FLOOR", "NIGHT_MAYOR", { "PALACE", 1002 }, 37000, 80, { STAGE_MUSIC_NAME = "OVERTIME" })
