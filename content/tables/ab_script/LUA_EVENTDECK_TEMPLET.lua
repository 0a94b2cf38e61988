-- Squads that a dungeon lends to whoever plays it.
EVENTDECK_TEMPLET = {
    { ID = 1, NAME = "PROLOGUE",
        SLOT_TYPE_SHIP = "ST_NPC", SLOT_UNIT_ID_SHIP = 21001, SLOT_UNIT_LEVEL_SHIP = 5,
        SLOT_TYPE_UNIT_1 = "ST_NPC", SLOT_UNIT_ID_1 = 1001, SLOT_UNIT_LEVEL_1 = 5,
        SLOT_TYPE_UNIT_2 = "ST_NPC", SLOT_UNIT_ID_2 = 1005, SLOT_UNIT_LEVEL_2 = 5,
        SLOT_TYPE_UNIT_3 = "ST_NPC", SLOT_UNIT_ID_3 = 1003, SLOT_UNIT_LEVEL_3 = 5,
        SLOT_TYPE_UNIT_4 = "ST_NPC", SLOT_UNIT_ID_4 = 1004, SLOT_UNIT_LEVEL_4 = 5 },
}

-- The player's own ship and operator, and a slot for each entry: a type, or { type, unit, level }.
local function deck(id, name, condition, slots)
    local row = { ID = id, NAME = name, DECK_CONDITION = condition, SLOT_TYPE_SHIP = "ST_FREE", SLOT_TYPE_OPERATOR = "ST_FREE" }
    for n, slot in ipairs(slots) do
        row["SLOT_TYPE_UNIT_" .. n], row["SLOT_UNIT_ID_" .. n], row["SLOT_UNIT_LEVEL_" .. n] = table.unpack(type(slot) == "table" and slot or { slot })
    end
    table.insert(EVENTDECK_TEMPLET, row)
end

local FREE = "ST_FREE"
local EIGHT = { FREE, FREE, FREE, FREE, FREE, FREE, FREE, FREE }

deck(11, "HOTEL_STAFF", nil, { { "ST_GUEST", 1005, 28 }, { "ST_GUEST", 1009, 28 }, { "ST_NPC", 1018, 28 }, { "ST_NPC", 1013, 28 }, FREE, FREE, FREE, FREE })
deck(12, "SHARP_EYES", "UNIT_ROLE NOT NURT_STRIKER NURT_SIEGE", { { "ST_GUEST", 1021, 20 }, { "ST_FIXED", 1008, 1 }, FREE, FREE, FREE, "ST_FREE_MECHANIC" })
deck(13, "BUDGET", "UNIT_COST LESS 4", EIGHT)
deck(14, "BOOTS", "UNIT_STYLE EQUAL NUST_SOLDIER", EIGHT)
deck(15, "TABLE_FOR_FOUR", "LEVEL_CAP 50", { FREE, FREE, FREE, FREE })
