-- Whom each of the ten slots of a selectable contract can show.
local FIRST_SQUAD = {
    { "SUNA", "LUCAN", "NOOR", "MIRA", "INES", "PHAROS" },
    { "ILSE", "BRASS_FOUR", "OLD_DOROTHY" },
    { "VESPER", "YUL", "SIGNE" },
    { "TOBIN", "DARIO", "GRETA", "EMMER" },
    { "KITE", "CASS", "OTTO" },
    { "ODA", "ABEL", "NEEDLE" },
    { "CASS", "ODA", "BRAM" },
    { "OTTO", "ABEL", "COLM" },
    { "PIKE", "WREN", "HOB", "CHIME" },
    { "BRAM", "COLM" },
}

SELECTABLE_UNIT_POOL = {}

for slot, units in ipairs(FIRST_SQUAD) do
    for _, unit in ipairs(units) do
        table.insert(SELECTABLE_UNIT_POOL, {
            m_UnitPoolId = 1,
            m_UnitPoolStrId = "POOL_FIRST_SQUAD",
            m_SlotNumber = slot,
            m_UnitStrId = "ZVM_UNIT_" .. unit,
            m_Ratio = 100,
        })
    end
end
