-- Squads that a dungeon lends to whoever plays it.
EVENTDECK_TEMPLET = {}

-- The prologue's squad grows from battle to battle. It is strong enough to win if the player does what is asked, and not by itself.
local LEVEL = 1
local MAREN, BRAM, TOBIN, ILSE, WREN = 1001, 1022, 1003, 1004, 1008
for id, units in ipairs { { MAREN }, { MAREN, BRAM, TOBIN }, { MAREN, BRAM, TOBIN, ILSE }, { MAREN, BRAM, TOBIN, ILSE, WREN } } do
    local row = { ID = id, NAME = "PROLOGUE_" .. id, SLOT_TYPE_SHIP = "ST_NPC", SLOT_UNIT_ID_SHIP = 21001, SLOT_UNIT_LEVEL_SHIP = LEVEL }
    for n, unit in ipairs(units) do
        row["SLOT_TYPE_UNIT_" .. n], row["SLOT_UNIT_ID_" .. n], row["SLOT_UNIT_LEVEL_" .. n] = "ST_NPC", unit, LEVEL
    end
    EVENTDECK_TEMPLET[id] = row
end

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

deck(11, "HOTEL_STAFF", nil, { { "ST_GUEST", 1005, 28 }, { "ST_GUEST", 1009, 28 }, { "ST_NPC", 1018, 28 }, { "ST_NPC", 1036, 28 }, FREE, FREE, FREE, FREE })
deck(12, "SHARP_EYES", "UNIT_ROLE NOT NURT_STRIKER NURT_SIEGE", { { "ST_GUEST", 1021, 20 }, { "ST_FIXED", 1008, 1 }, FREE, FREE, FREE, "ST_FREE_MECHANIC" })
deck(13, "BUDGET", "UNIT_COST_TOTAL LESS 24", EIGHT)
deck(14, "BOOTS", "UNIT_STYLE EQUAL NUST_SOLDIER", EIGHT)
deck(15, "TABLE_FOR_FOUR", "UNIT_GRADE_COUNT NUG_SSR LESS 2 LEVEL_CAP 50", { FREE, FREE, FREE, FREE })

-- Against the bosses of a season everybody may come.
deck(31, "BOSS_HUNT", nil, EIGHT)

-- The arenas of a guild's session. The first is open to any squad.
deck(51, "ARENA_OPEN", nil, EIGHT)
deck(52, "ARENA_THRIFT", "UNIT_COST LESS 5", EIGHT)
deck(53, "ARENA_SEVEN", nil, { FREE, FREE, FREE, FREE, FREE, FREE, "ST_FREE_SOLDIER" })
deck(54, "ARENA_CREW", nil, { FREE, FREE, FREE, FREE, FREE, FREE, FREE, "ST_FREE_MECHANIC" })

-- Before each battle of a palace.
deck(41, "PALACE", nil, EIGHT)
