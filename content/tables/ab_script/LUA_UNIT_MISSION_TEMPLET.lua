-- Growth goals of every playable character, by grade. A mission's steps are { value, reward item, count for grade N }.
local CREDIT, INFORMATION, QUARTZ = 1, 3, 101

local MISSIONS = {
    { "LEVEL", "UNIT_GROWTH_LEVEL", { { 20, CREDIT, 2000 }, { 50, CREDIT, 5000 }, { 80, INFORMATION, 10 }, { 100, QUARTZ, 10 } } },
    { "LOYALTY", "UNIT_GROWTH_LOYALTY", { { 3000, CREDIT, 3000 }, { 10000, INFORMATION, 15 } } },
    { "PERMANENT", "UNIT_GROWTH_PERMANENT", { { 1, QUARTZ, 20 } } },
}

UNIT_MISSION_TEMPLET = {}

for factor, grade in ipairs { "NUG_N", "NUG_R", "NUG_SR", "NUG_SSR" } do
    for number, mission in ipairs(MISSIONS) do
        for index, step in ipairs(mission[3]) do
            local id = factor * 10 + number
            table.insert(UNIT_MISSION_TEMPLET, {
                MissionID = id,
                Unit_Grade = grade,
                Mission_Condition = mission[2],
                StepID = id * 10 + index,
                Mission_Desc = "SI_UNIT_MISSION_" .. mission[1] .. "_" .. index,
                Mission_Value = step[1],
                m_RewardType = "RT_MISC",
                m_RewardID = step[2],
                m_RewardValue = step[3] * factor,
            })
        end
    end
end
