TRIM_COMBAT_PENALTY = {}

-- Each applies below its shortfall, the last one beyond it too.
for trim = 1, 3 do
    for step, shortfall in ipairs { 1000, 3000, 5000 } do
        table.insert(TRIM_COMBAT_PENALTY,
            { INDEX = 10 * trim + step, TrimID = trim, CombatPenaltyBC = "BC_OUTMATCHED_" .. step, Low_Combat_Rate = shortfall })
    end
end
