-- The speech bubbles of results. Whoever has a voice says what its captions say; ships and records are described.
m_dicZVCDescTempletByID = {}

local SPEAKERS = {
    [1001] = "MAREN", [1003] = "TOBIN", [1004] = "ILSE", [1005] = "DARIO", [1006] = "SUNA", [1007] = "PIKE",
    [1008] = "WREN", [1009] = "GRETA", [1010] = "BRASS_FOUR", [1011] = "KITE", [1012] = "OLD_DOROTHY", [1013] = "LUCAN",
    [1014] = "LUCAN_UNLIT", [1015] = "NOOR", [1016] = "VESPER", [1017] = "HOB", [1018] = "MIRA", [1019] = "CASS",
    [1020] = "OTTO", [1021] = "YUL", [1022] = "BRAM", [1023] = "ODA", [1024] = "SIGNE", [1025] = "INES",
    [1026] = "PHAROS", [1027] = "ABEL", [1028] = "NEEDLE", [1029] = "COLM", [1030] = "EMMER", [1031] = "CHIME",
    [1032] = "AMBROSE", [1033] = "JEM", [1034] = "CORDELIA", [1035] = "DAGNY", [1036] = "LAZLO", [1037] = "WICK",
    [1038] = "ROZA", [1039] = "NELL", [1040] = "SILAS", [1041] = "CINDERS", [30001] = "OPR_HALE", [30002] = "OPR_JUNE",
    [30003] = "OPR_SABLE", [30004] = "OPR_VIGIL",
}

local function add(id, get, raised, win, lose)
    table.insert(m_dicZVCDescTempletByID, {
        m_UnitID = id, m_SkinID = 0,
        m_GetUnitDesc = get, m_GetUnitAni = "UNIT_IDLE", m_SuperDesc = raised, m_SuperAni = "UNIT_PRIDE",
        m_ResultWinDesc = win, m_ResultWinAni = "UNIT_LAUGH", m_ResultWinLifeDesc = win, m_ResultWinLifeAni = "UNIT_LAUGH",
        m_ResultLoseDesc = lose, m_ResultLoseAni = "UNIT_DESPAIR", m_ResultLoseLifeDesc = lose, m_ResultLoseLifeAni = "UNIT_SERIOUS",
    })
end

for id, name in pairs(SPEAKERS) do
    local bundle = "AB_UI_UNIT_VOICE_ZVM_UNIT_" .. name
    local line = bundle .. "@" .. bundle .. "_"
    add(id, line .. "GET", line .. "THANKS", line .. "WIN", line .. "LOSE")
end

local function described(id, name)
    local text = "SI_UNIT_" .. name .. "_DESC"
    add(id, text, text, text, text)
end

for id, name in pairs {
    [1101] = "MEMO", [1102] = "CASE_FILE", [1103] = "FIELD_REPORT", [1104] = "SEALED_ARCHIVE",
    [1105] = "RECEIPT", [1106] = "TELEGRAM", [1107] = "FLOOR_PLAN", [1108] = "FIRST_PAGE",
} do
    described(id, name)
end

for kind, name in pairs { [1] = "LANTERN", [5] = "SWIFT", [10] = "VEIL", [22] = "ANVIL" } do
    for form = 1, 6 do described(20000 + 1000 * form + kind, "SHIP_" .. name) end
end

-- The newsboy calls out results.
add(999, "SI_NEWSBOY_WIN", "SI_NEWSBOY_WIN", "SI_NEWSBOY_WIN", "SI_NEWSBOY_LOSE")
