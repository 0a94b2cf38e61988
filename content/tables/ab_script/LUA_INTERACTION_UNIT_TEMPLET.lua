-- What people do by themselves and with each other. "Group" takes ALL, styles, roles and the groups of a unit; "Unit" its ID.
local EVERYBODY = { "ALL" }

local function kind(who) return tonumber(who[1]) and "Unit" or "Group" end

local function alone(id, scene, who)
    return { UnitActID = id, UnitActStrID = scene, UnitType1 = kind(who), UnitID1 = who }
end

-- The two step up to face each other, unless they only make signs in passing.
local function together(id, scene, who, answer, whom, inPassing)
    return {
        UnitActID = id, UnitActStrID = scene, UnitType1 = kind(who), UnitID1 = who,
        UnitActStrID2 = answer, UnitType2 = kind(whom), UnitID2 = whom,
        AlignUnit = not inPassing, ActRange = inPassing and 350 or 500,
    }
end

INTERACTION_UNIT_TEMPLET = {
    alone(1, "LOOK_AROUND", EVERYBODY),
    alone(2, "YAWN", EVERYBODY),
    alone(3, "DAYDREAM", EVERYBODY),
    alone(4, "GIGGLE", EVERYBODY),
    alone(5, "REMEMBER", EVERYBODY),
    alone(6, "HUM", EVERYBODY),
    alone(7, "DRILL", { "SOLDIER" }),
    alone(8, "LIGHT_TRICK", { "COUNTER" }),
    alone(9, "RATTLE", { "MECHANIC" }),
    alone(10, "TUMBLE", { "1007", "1008", "1041" }),
    alone(11, "PAPER_PLANE", { "1021", "1020", "1033" }),
    alone(12, "REHEARSE", { "1018", "1034" }),

    together(21, "CHAT", EVERYBODY, "LISTEN", EVERYBODY),
    together(22, "TELL_A_JOKE", EVERYBODY, "GET_THE_JOKE", EVERYBODY),
    together(23, "QUARREL", { "STRIKER", "DEFENDER" }, "QUARREL_BACK", { "STRIKER", "RANGER" }),
    together(24, "WAVE", EVERYBODY, "WAVE", EVERYBODY, true),
    together(25, "SMILE_AT", EVERYBODY, "SMILE_AT", EVERYBODY, true),
    together(26, "TRAIN", { "SOLDIER" }, "TRAIN_ALONG", { "SOLDIER" }),
    together(27, "POUR_TEA", { "1009" }, "TAKE_TEA", EVERYBODY),
    together(28, "GIVE_ORDERS", { "1001", "1002" }, "GRUMBLE", { "1003" }),
    together(29, "SING", { "1018" }, "APPLAUD", EVERYBODY),
    together(30, "CHEER", { "1006" }, "CHEER", { "1008" }),
}
