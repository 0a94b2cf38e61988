TRIM_COMBAT_PENALTY = {
    { INDEX = 1, TrimID = 1, CombatPenaltyBC = "BC_FOG", Low_Combat_Rate = 2000 },
}
