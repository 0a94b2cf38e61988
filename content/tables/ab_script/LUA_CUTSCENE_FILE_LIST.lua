-- The scripts of ab_script_cutscene, by kind. One that is not listed here cannot be played.
m_hsCutscenFileName = {}

local function list(kind, names)
    for name in names:gmatch("%S+") do
        table.insert(m_hsCutscenFileName, { m_CutScenFile = "CUTSCENE_" .. name, m_CutScenType = "NCT_" .. kind })
    end
end

list("MAIN", "PROLOGUE_1 PROLOGUE_2 PROLOGUE_3 PROLOGUE_4 PROLOGUE_END LAST_TRAM WET_STREETS FISH_MARKET_END TOLL_BRIDGE")
list("MAIN", "TOLL_BRIDGE_END NIGHT_SHIFT CHOIR_PRACTICE CURFEW TOWN_HALL TOWN_HALL_END PIER_ONE KEEPERS_LOG DARK_LIGHTHOUSE_END")
list("MAIN", "NO_DAWN UNLIT_DUEL_END NIGHT_COUNCIL FIRST_TRAM FIRST_TRAM_END")
list("SIDE", "HOTEL_BELL")
list("VELTRANE_CASE", "CASE_MAREN_1 CASE_MAREN_END CASE_ILSE_1")
list("END_TIME_CONTRACT", "LIFETIME LIFETIME_END LIFETIME_MAREN LIFETIME_MAREN_END")
list("FIRST_COME", "EVENING_POST")
