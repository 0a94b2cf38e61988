-- Whom contracts can give. A pool needs units of exactly the grades that its contracts' odds can draw.
local SSR = { "SUNA", "LUCAN", "NOOR", "MIRA", "INES", "PHAROS", "CORDELIA", "ROZA" }
local SR = { "MAREN", "ILSE", "BRASS_FOUR", "OLD_DOROTHY", "VESPER", "YUL", "SIGNE", "DAGNY", "LAZLO", "NELL", "SILAS" }
local R = { "TOBIN", "DARIO", "GRETA", "KITE", "CASS", "OTTO", "ODA", "ABEL", "NEEDLE", "EMMER", "AMBROSE", "WICK", "CINDERS" }
local N = { "PIKE", "WREN", "HOB", "BRAM", "COLM", "CHIME", "JEM" }

UNIT_POOL = {}

-- Within a grade all are equally likely.
local function pool(id, name, ...)
    for _, units in ipairs({ ... }) do
        for _, unit in ipairs(units) do
            table.insert(UNIT_POOL, { m_UnitPoolId = id, m_UnitPoolStrId = name, m_UnitStrId = "ZVM_UNIT_" .. unit, m_Ratio = 100 })
        end
    end
end

pool(1, "POOL_OPEN", SSR, SR, R, N)
pool(2, "POOL_OPERATORS", { "OPR_VIGIL", "OPR_SABLE", "OPR_JUNE", "OPR_HALE" })
pool(3, "POOL_SR_OR_BETTER", SSR, SR)
pool(4, "POOL_ARCHIVE", { "SEALED_ARCHIVE", "FIELD_REPORT", "FLOOR_PLAN", "CASE_FILE", "TELEGRAM", "MEMO", "RECEIPT" })
pool(5, "POOL_SSR", SSR)
