-- The units, ships and operators that the collection shows, in its order.
local UNITS = {
    { 1001, "MAREN" }, { 1002, "MAREN_LAST_TRAIN" }, { 1003, "TOBIN" }, { 1004, "ILSE" }, { 1005, "DARIO" }, { 1006, "SUNA" },
    { 1007, "PIKE" }, { 1008, "WREN" }, { 1009, "GRETA" }, { 1010, "BRASS_FOUR" }, { 1011, "KITE" }, { 1012, "OLD_DOROTHY" },
    { 1013, "LUCAN" }, { 1014, "LUCAN_UNLIT" }, { 1015, "NOOR" }, { 1016, "VESPER" }, { 1017, "HOB" }, { 1018, "MIRA" },
    { 1019, "CASS" }, { 1020, "OTTO" }, { 1021, "YUL" }, { 1022, "BRAM" }, { 1023, "ODA" }, { 1024, "SIGNE" },
    { 1025, "INES" }, { 1026, "PHAROS" }, { 1027, "ABEL" }, { 1028, "NEEDLE" }, { 1029, "COLM" }, { 1030, "EMMER" },
    { 1031, "CHIME" }, { 1032, "AMBROSE" }, { 1033, "JEM" }, { 1034, "CORDELIA" }, { 1035, "DAGNY" }, { 1036, "LAZLO" },
    { 1037, "WICK" }, { 1038, "ROZA" }, { 1039, "NELL" }, { 1040, "SILAS" }, { 1041, "CINDERS" },
    { 26001, "SHIP_LANTERN", "NUT_SHIP", "_6" }, { 26005, "SHIP_SWIFT", "NUT_SHIP", "_6" },
    { 26010, "SHIP_VEIL", "NUT_SHIP", "_6" }, { 26022, "SHIP_ANVIL", "NUT_SHIP", "_6" },
    { 30001, "OPR_HALE", "NUT_OPERATOR" }, { 30002, "OPR_JUNE", "NUT_OPERATOR" },
    { 30003, "OPR_SABLE", "NUT_OPERATOR" }, { 30004, "OPR_VIGIL", "NUT_OPERATOR" },
}

-- Whose lifetime contract has scenes of its own, before and after the signing. The other people share a pair.
local LIFETIME = {
    MAREN = "CUTSCENE_LIFETIME_MAREN", MAREN_LAST_TRAIN = "CUTSCENE_LIFETIME_MAREN", TOBIN = "CUTSCENE_LIFETIME_TOBIN",
    ILSE = "CUTSCENE_LIFETIME_ILSE",
}

-- Too young to sign anything for life: without a scene there is no contract.
local YOUNG = { PIKE = true, WREN = true, COLM = true, JEM = true, CINDERS = true }

-- Where people's stories take place: behind their profiles and their lifetime contracts. Nobody wears the colours of theirs.
local PLACES = {
    NIGHT_STREET = "MAREN_LAST_TRAIN PIKE COLM HOB", OLD_BRIDGE = "MAREN BRAM", TOWN_HALL = "NOOR BRASS_FOUR ABEL",
    NIGHT_MARKET = "ILSE GRETA YUL OTTO", HARBOUR = "TOBIN SIGNE INES", DRY_DOCK = "CASS NEEDLE", WRECK_SANDS = "PHAROS KITE", MORNING = "SUNA OLD_DOROTHY WREN",
    HOTEL = "DARIO ODA", WALTZ_HALL = "LUCAN MIRA", DROWNED_LINE = "LUCAN_UNLIT",
}

local placeOf = {}
for place, people in pairs(PLACES) do
    for name in people:gmatch("%S+") do placeOf[name] = place end
end

COLLECTION_UNIT_TEMPLET = {}

for i, unit in ipairs(UNITS) do
    local place = "AB_UI_ZVM_UI_CUTSCEN_BG_" .. (placeOf[unit[2]] or "OFFICE")
    local lifetime = LIFETIME[unit[2]] or not unit[3] and not YOUNG[unit[2]] and "CUTSCENE_LIFETIME" or nil
    COLLECTION_UNIT_TEMPLET[i] = {
        Idx = i,
        m_UnitID = unit[1],
        m_UnitStrID = "ZVM_UNIT_" .. unit[2] .. (unit[4] or ""),
        m_ZVM_UNIT_TYPE = unit[3] or "NUT_NORMAL",
        m_CutsceneLifetime_Start = lifetime,
        m_CutsceneLifetime_End = lifetime and lifetime .. "_END",
        m_CutsceneLifetime_BG = place .. "@" .. place,
        m_UnitIntro = "SI_UNIT_" .. unit[2] .. "_INTRO",
    }
end
