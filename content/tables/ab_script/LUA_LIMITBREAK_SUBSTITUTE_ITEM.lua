-- Credits for a limit break, and the training data that stand in for a missing duplicate.
m_LBSubstitute = {}

local STYLES = { "NUST_COUNTER", "NUST_SOLDIER", "NUST_MECHANIC" }
local GRADES = { NUG_N = 1, NUG_R = 2, NUG_SR = 4, NUG_SSR = 8 }

for _, style in ipairs(STYLES) do
    for _, grade in ipairs { "NUG_N", "NUG_R", "NUG_SR", "NUG_SSR" } do
        for rank = 1, 8 do
            table.insert(m_LBSubstitute, {
                m_ZVM_UNIT_STYLE_TYPE = style,
                m_ZVM_UNIT_GRADE = grade,
                m_TargetLimitbreakLevel = rank,
                m_CreditReq = 5000 * GRADES[grade] * rank,
                m_ItemID_1 = 1018,
                m_ItemCount_1 = 20 * GRADES[grade],
                m_ItemID_2 = 1019,
                m_ItemCount_2 = 5 * GRADES[grade],
            })
        end
    end
end
