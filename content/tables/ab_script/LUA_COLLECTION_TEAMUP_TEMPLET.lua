-- Teams of the collection: the named units, how many of them a player needs, and what that earns.
local TEAMS = {
    { "NIGHT_SHIFT", needed = 3, quartz = 50,
        { 1001, "MAREN" }, { 1004, "ILSE" }, { 1015, "NOOR" }, { 1024, "SIGNE" }, { 1027, "ABEL" }, { 1029, "COLM" },
        { 1030, "EMMER" }, { 1037, "WICK" }, { 1038, "ROZA" } },
    { "DOCKSIDE", needed = 3, quartz = 20,
        { 1003, "TOBIN" }, { 1007, "PIKE" }, { 1019, "CASS" }, { 1022, "BRAM" }, { 1025, "INES" }, { 1026, "PHAROS" },
        { 1035, "DAGNY" }, { 1039, "NELL" } },
    { "ROOFTOPS", needed = 3, quartz = 60,
        { 1006, "SUNA" }, { 1008, "WREN" }, { 1016, "VESPER" }, { 1021, "YUL" }, { 1023, "ODA" }, { 1032, "AMBROSE" },
        { 1033, "JEM" }, { 1034, "CORDELIA" }, { 1041, "CINDERS" } },
    { "GRAND_HOTEL", needed = 3, quartz = 80,
        { 1005, "DARIO" }, { 1009, "GRETA" }, { 1013, "LUCAN" }, { 1018, "MIRA" }, { 1036, "LAZLO" }, { 1040, "SILAS" } },
    { "WORKSHOP", needed = 4, quartz = 50,
        { 1010, "BRASS_FOUR" }, { 1011, "KITE" }, { 1012, "OLD_DOROTHY" }, { 1017, "HOB" }, { 1020, "OTTO" }, { 1028, "NEEDLE" },
        { 1031, "CHIME" } },
}

COLLECTION_TEAMUP_TEMPLET = {}

for id, team in ipairs(TEAMS) do
    for i = 2, #team do
        table.insert(COLLECTION_TEAMUP_TEMPLET, {
            m_TeamID = id,
            m_TeamName = "SI_TEAM_" .. team[1],
            m_UnitID = team[i][1],
            m_UnitStrID = "ZVM_UNIT_" .. team[i][2],
            m_RewardCriteria = team.needed,
            m_RewardType = "RT_MISC",
            m_RewardID = 101,
            m_RewardValue = team.quartz,
        })
    end
end
