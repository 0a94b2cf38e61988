-- The command module that each limit break of a ship brings. Its first slot helps to attack, the second to last.
local CREDIT, NIGHT_CORE = 1, 1064
local SHIPS = { { "NUST_SHIP_ASSAULT", "NUG_R" }, { "NUST_SHIP_CRUISER", "NUG_SR" }, { "NUST_SHIP_SPECIAL", "NUG_SSR" }, { "NUST_SHIP_HEAVY", "NUG_SR" } }

COMMANDMODULE_TEMPLET = {}

for number, ship in ipairs(SHIPS) do
    for module = 1, 3 do
        table.insert(COMMANDMODULE_TEMPLET, {
            ID = number * 10 + module,
            OpenTag = "SHIP_COMMANDMODULE",
            ShipType = ship[1],
            ShipGrade = ship[2],
            ShipLimitBreakGrade = module,
            CommandModuleSlot1 = 10 + module,
            CommandModuleSlot2 = 20 + module,
            ModuleSlot1_LockItemID = NIGHT_CORE, ModuleSlot1_LockItemValue = 1,
            ModuleSlot2_LockItemID = NIGHT_CORE, ModuleSlot2_LockItemValue = 1,
            ModuleReqItemID1 = CREDIT, ModuleReqItemValue1 = 20000 * module,
            ModuleReqItemID2 = NIGHT_CORE, ModuleReqItemValue2 = module,
        })
    end
end
