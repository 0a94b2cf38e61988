-- Whom a slot of a command module helps. Group 12 is the first slot of the second module; the fewer units, the more it gives.
local STYLES = { "NUST_COUNTER", "NUST_SOLDIER", "NUST_MECHANIC" }
local ROLES = {
    { "NURT_STRIKER", "NURT_SIEGE" }, { "NURT_RANGER", "NURT_SNIPER" }, { "NURT_DEFENDER", "NURT_TOWER" }, { "NURT_SUPPORTER" },
}

COMMANDMODULE_PASSIVE_TEMPLET = {}

local function add(slot, module, ratio, reach, styles, roles)
    table.insert(COMMANDMODULE_PASSIVE_TEMPLET, {
        ID = #COMMANDMODULE_PASSIVE_TEMPLET + 1,
        CMDPassiveGroupID = slot * 10 + module,
        Ratio = ratio,
        StatGroupID = slot * 100 + module * 10 + reach,
        ListRangeSonAllowStyleType = styles,
        ListRangeSonAllowRoleType = roles,
    })
end

for slot = 1, 2 do
    for module = 1, 3 do
        add(slot, module, 20, 1)
        for _, style in ipairs(STYLES) do add(slot, module, 15, 2, { style }) end
        for _, roles in ipairs(ROLES) do add(slot, module, 10, 2, nil, roles) end
    end
end
