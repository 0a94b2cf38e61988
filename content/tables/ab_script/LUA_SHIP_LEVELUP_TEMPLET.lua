-- Where levels end for each form of a ship, and what one level costs. Within a grade the rows must rise: the first that
-- leads beyond a level sets its price.
local HULL_PLATE, LAMP_ENGINE = 1071, 1072
local GRADES = { { "NUG_N", 0.8 }, { "NUG_R", 1 }, { "NUG_SR", 1.3 }, { "NUG_SSR", 1.6 } }
local FORMS = { 20, 40, 60, 75, 90, 100 }
local LIMIT_BREAKS = { 104, 107, 110 }

SHIP_LEVELUP_TEMPLET = {}

local function add(grade, stars, limitBreak, maxLevel, step)
    table.insert(SHIP_LEVELUP_TEMPLET, {
        m_ShipRareGrade = grade[1],
        m_ShipStarGrade = stars,
        m_ShipLimitBreakGrade = limitBreak,
        m_ShipMaxLevel = maxLevel,
        m_Credit = math.floor(1500 * step * grade[2]),
        m_Zeroduze = 0,
        m_LevelupMaterialItemID1 = HULL_PLATE,
        m_LevelupMaterialCount1 = 2 * step,
        m_LevelupMaterialItemID2 = step > 4 and LAMP_ENGINE or nil,
        m_LevelupMaterialCount2 = step > 4 and 1 or nil,
    })
end

for _, grade in ipairs(GRADES) do
    for stars, maxLevel in ipairs(FORMS) do add(grade, stars, 0, maxLevel, stars) end
    for number, maxLevel in ipairs(LIMIT_BREAKS) do add(grade, #FORMS, number, maxLevel, #FORMS + 2 * number) end
end
