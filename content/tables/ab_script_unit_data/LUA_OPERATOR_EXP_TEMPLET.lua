-- The levels of operators. Each needs a little more than the one before, higher grades more than lower ones.
local LAST_LEVEL = 100
local GRADES = { { "NUG_N", 100 }, { "NUG_R", 130 }, { "NUG_SR", 170 }, { "NUG_SSR", 220 } }

m_OperatorExpTable = {}

for _, grade in ipairs(GRADES) do
    local total = 0
    for level = 1, LAST_LEVEL do
        local required = level < LAST_LEVEL and math.floor(grade[2] * (1 + 0.08 * (level - 1))) or 0
        table.insert(m_OperatorExpTable, {
            m_ZVM_UNIT_GRADE = grade[1],
            m_iLevel = level,
            m_iExpRequiredOpr = required,
            m_iExpCumulatedOpr = total,
        })
        total = total + required
    end
end
