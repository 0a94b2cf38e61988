-- The sub skills that a new operator may come with, and their weights.
local function row(group, skill, ratio) return { m_OprPassiveGroupID = group, m_OperSkillID = skill, m_Ratio = ratio } end

m_OperatorRandomPassiveTable = {
    row(1, 2001, 20),
    row(1, 2002, 20),
    row(1, 2003, 20),
    row(1, 2004, 20),
    row(1, 2005, 10),
    row(1, 2006, 10),
}
