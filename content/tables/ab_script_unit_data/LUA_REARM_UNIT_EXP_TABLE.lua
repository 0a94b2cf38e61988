-- Experience from level 1 up to each level, for rearmed units: a quarter more for each rearmament, a tenth for each grade
-- above R, and half as much again for awakened units.
local TABLES = {
    { "NUG_R", 1, false, 125 },
    { "NUG_SR", 1, false, 135 },
    { "NUG_SR", 2, false, 160 },
    { "NUG_SSR", 1, false, 145 },
    { "NUG_SSR", 2, false, 170 },
    { "NUG_SSR", 1, true, 195 },
    { "NUG_SSR", 2, true, 220 },
}

REARM_UNIT_EXP = {}

for _, key in ipairs(TABLES) do
    local total = 0
    for level = 1, 110 do
        table.insert(REARM_UNIT_EXP, {
            m_ZVM_UNIT_GRADE = key[1],
            m_RearmGrade = key[2],
            m_bAwaken = key[3],
            m_iLevel = level,
            m_iExpCumulated = total,
        })
        total = total + (40 + 12 * level + 3 * level * level // 2) * (level >= 57 and 3 or 1) * key[4] // 100
    end
end
