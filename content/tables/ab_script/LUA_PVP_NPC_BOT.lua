-- House opponents of the arena: ten crews of five squads, each a little stronger than the one before. Only the local server reads this table.
local TIERS = 10
local SQUADS = {
    { 1001, 1003, 1004, 1005, 1007, 1008, 1009, 1011 },
    { 1012, 1017, 1019, 1020, 1022, 1023, 1006, 1004 },
    { 1030, 1031, 1032, 1033, 1034, 1035, 1036, 1037 },
    { 1038, 1039, 1040, 1041, 1026, 1010, 1027, 1029 },
    { 1013, 1015, 1016, 1018, 1021, 1024, 1025, 1028 },
}
local SHIPS = { 1, 5, 22, 1, 10 }

PVP_NPC_BOT = {}
for tier = 1, TIERS do
    for place, squad in ipairs(SQUADS) do
        local level = math.min(100, 6 + (tier - 1) * 10 + (place - 1) * 2)
        local row = {
            INDEX = #PVP_NPC_BOT + 1,
            m_OpenTag = "",
            TIER = tier,
            -- What a victory pays, as long as there are practice points.
            m_GainBaseScore = 5 + 2 * tier,
            NAME = "SI_PVP_CREW_" .. tier .. "_" .. place,
            m_UnlockReqType = "SURT_ALWAYS_UNLOCKED",
            m_UnlockReqValue = 0,
            ACCOUNT_LEVEL = level,
            SLOT_UNIT_ID_SHIP = 20000 + math.min(6, 1 + tier // 2) * 1000 + SHIPS[place],
            SLOT_UNIT_LEVEL_SHIP = level,
        }
        for slot, unit in ipairs(squad) do
            row["SLOT_UNIT_ID_" .. slot] = unit
            row["SLOT_UNIT_LEVEL_" .. slot] = level
            row["SLOT_UNIT_LIMIT_" .. slot] = math.min(3, level // 20)
        end
        PVP_NPC_BOT[row.INDEX] = row
    end
end
