-- Stats of ships and operators.

-- Each rebuilt form of a ship is a fifth stronger than the first.
local SHIPS = {
    { name = "SHIP_LANTERN", hp = 9000, atk = 220, def = 120 },
    { name = "SHIP_SWIFT", hp = 8000, atk = 280, def = 100 },
    { name = "SHIP_VEIL", hp = 10000, atk = 260, def = 140 },
    { name = "SHIP_ANVIL", hp = 13000, atk = 180, def = 200 },
}

-- An operator lends the ship a share of its own stats, in hundredths of a percent: 100 is one percent. What shortens the ship's cooldowns
-- does not grow, since battles know that of the first level only.
local OPERATORS = {
    { name = "OPR_HALE", first = 60, growth = 6, haste = 200 },
    { name = "OPR_JUNE", first = 80, growth = 8, haste = 300 },
    { name = "OPR_SABLE", first = 100, growth = 11, haste = 400 },
    { name = "OPR_VIGIL", first = 120, growth = 14, haste = 500 },
}

m_dicZVMUnitStatByID = {}

local function hull(strId, ship, factor)
    local function layer(share)
        return {
            NST_HP = ship.hp * factor * share,
            NST_ATK = ship.atk * factor * share,
            NST_DEF = ship.def * factor * share,
            NST_HIT = 200 * share,
        }
    end
    table.insert(m_dicZVMUnitStatByID, {
        m_UnitStrID = strId,
        m_StatData = { m_Stat = layer(1), m_StatPerLevel = layer(1 / 25) },
    })
end

for _, ship in ipairs(SHIPS) do
    for form = 1, 6 do
        hull("ZVM_UNIT_" .. ship.name .. "_" .. form, ship, 0.8 + 0.2 * form)
    end
    hull("ZVM_UNIT_RAIDER_" .. ship.name:sub(6), ship, 1.2)
end

for _, operator in ipairs(OPERATORS) do
    local function layer(amount, haste)
        return { NST_HP = amount, NST_ATK = amount, NST_DEF = amount, NST_SKILL_COOL_TIME_REDUCE_RATE = haste }
    end
    table.insert(m_dicZVMUnitStatByID, {
        m_UnitStrID = "ZVM_UNIT_" .. operator.name,
        m_StatData = { m_Stat = layer(operator.first, operator.haste), m_StatPerLevel = layer(operator.growth) },
    })
end
