-- The last form of a ship can go further, three times, each time at the cost of another ship of its kind.
local CREDIT, LAMP_ENGINE, FOG_CHART = 1, 1072, 1073
local KINDS = { { 1, 1 }, { 5, 1.5 }, { 10, 2 }, { 22, 1.5 } }
local MAX_LEVELS = { 104, 107, 110 }

SHIP_LIMITBREAK_TEMPLET = {}

for _, ship in ipairs(KINDS) do
    local kind, price = table.unpack(ship)
    local forms = {}
    for form = 1, 6 do forms[form] = 20000 + form * 1000 + kind end
    for step, maxLevel in ipairs(MAX_LEVELS) do
        table.insert(SHIP_LIMITBREAK_TEMPLET, {
            ID = kind * 10 + step,
            OpenTag = "SHIP_LIMITBREAK",
            UnitType = "NUT_SHIP",
            ShipID = forms[6],
            ShipLimitBreakGrade = step,
            ShipLimitBreakMaxLevel = maxLevel,
            ShipLimitBreakItemID1 = CREDIT, ShipLimitBreakItemValue1 = math.floor(200000 * step * price),
            ShipLimitBreakItemID2 = LAMP_ENGINE, ShipLimitBreakItemValue2 = math.floor(40 * step * price),
            ShipLimitBreakItemID3 = FOG_CHART, ShipLimitBreakItemValue3 = math.floor(4 * step * price),
            ListMaterialShipID = forms,
        })
    end
end
