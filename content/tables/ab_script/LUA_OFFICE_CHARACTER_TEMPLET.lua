-- Those who move in a way of their own. Variables are those of the habits in people/ab_ui_office_bt.
local function unit(id, habits, row)
    row = row or {}
    row.Type, row.ID, row.BTAsset = "Unit", id, habits and "OFFICE_BT_" .. habits
    return row
end

m_OfficeCharacter = {
    unit(1007, "RUNNER"),
    unit(1033, "RUNNER", { Variables = "Run = OFFICE_RUN_FAST" }),
    unit(1006, "SLEEPER"),
    unit(1030, "SLEEPER"),
    unit(1037, "FOLLOWER"),
    unit(1019, "FOLLOWER", { Variables = "Kind = Unit; Whom = 1007 1008" }),
    unit(1014, "WARP"),
    unit(1011, nil, { WalkSpeed = 160, RunSpeed = 320, IgnoreObstacles = true }),
}
