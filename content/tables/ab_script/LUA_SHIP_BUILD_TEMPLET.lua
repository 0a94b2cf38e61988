-- How ships are built, and rebuilt into their next form. The forms of a ship have ids 1000 apart.
local CREDIT, SHIP_DOC = 1, 1015
local HULL_PLATE, LAMP_ENGINE, FOG_CHART = 1071, 1072, 1073

local SHIPS = {
    { kind = 1, name = "LANTERN", unlock = "BUT_ALWAYS", value = 0, price = 1 },
    { kind = 5, name = "SWIFT", unlock = "BUT_PLAYER_LEVEL", value = 10, price = 2 },
    { kind = 22, name = "ANVIL", unlock = "BUT_PLAYER_LEVEL", value = 20, price = 2 },
    { kind = 10, name = "VEIL", unlock = "BUT_SHIP_LV100", value = 21001, price = 4 },
}

SHIP_BUILD_TEMPLET = {}

for _, ship in ipairs(SHIPS) do
    for form = 1, 6 do
        local id = 20000 + form * 1000 + ship.kind
        local row = {
            m_ShipID = id,
            m_ShipName = "SI_UNIT_SHIP_" .. ship.name .. "_NAME",
            m_ShipType = "SHIP_NORMAL",
            m_ShipBuildUnlockType = "BUT_UNABLE",
            m_ShipBuildUnlockValue = 0,
            m_ShipUpgradeTarget1 = form < 6 and id + 1000 or nil,
        }
        if form == 1 then
            row.m_ShipBuildUnlockType, row.m_ShipBuildUnlockValue = ship.unlock, ship.value
            local materials = { { SHIP_DOC, ship.price }, { CREDIT, 50000 * ship.price }, { HULL_PLATE, 50 * ship.price } }
            for i, material in ipairs(materials) do
                row["m_ShipBuildMaterialType_" .. i], row["m_ShipBuildMaterialID_" .. i] = "RT_MISC", material[1]
                row["m_ShipBuildMaterialValue_" .. i] = material[2]
            end
        else
            row.m_ShipUpgradeCredit = 20000 * form * ship.price
            row.m_ShipUpgradeMaterial1, row.m_ShipUpgradeMaterialCount1 = HULL_PLATE, 20 * form * ship.price
            row.m_ShipUpgradeMaterial2, row.m_ShipUpgradeMaterialCount2 = LAMP_ENGINE, 5 * form * ship.price
            if form > 3 then
                row.m_ShipUpgradeMaterial3, row.m_ShipUpgradeMaterialCount3 = FOG_CHART, (form - 3) * ship.price
            end
        end
        table.insert(SHIP_BUILD_TEMPLET, row)
    end
end
