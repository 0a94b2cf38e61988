-- How hard each hit is: its share of the attacker's attack. What else it does stands in LUA_DAMAGE_TEMPLET, under the same name.

local FACTORS = {
    -- shots
    { "SHOT", 0.8 }, { "BURST", 0.42 }, { "SNIPE", 1.5 }, { "CANNON", 1.1 }, { "SHIP_GUN", 0.5 }, { "SHIP_CANNON", 0.9 },
    { "LIGHT", 1.1 }, { "ACID", 0.8 }, { "SHELL", 1.7 }, { "STONE", 0.9 }, { "KETTLE", 1.4 },
    { "DUTY", 1.3 }, { "BEAM", 0.8 }, { "BURNT_GROUND", 0.22 }, { "STITCH", 1.2 }, { "PIN", 2.6 }, { "HOSE", 0.6 },
    { "BEES", 1 }, { "PACKET", 0.95 }, { "BUBBLE", 1 }, { "SIGNAL", 0.93 },
    -- blows
    { "PUNCH", 0.9 }, { "CUT", 1.1 }, { "STAB", 0.75 }, { "BLEEDING_CUT", 0.8 }, { "HAMMER", 1.1 }, { "SHOVE", 0.9 }, { "CLAW", 0.9 },
    { "PEAL", 0.7 }, { "KEG", 2.2 }, { "DUST", 0.5 },
    { "POLE", 1.1 },
    { "OAR", 1.05 }, { "SCALPEL", 1.0 },
    -- skills
    { "POINT_BLANK", 2.2 }, { "RUN_OVER", 1.8 }, { "LANDING", 1.2 }, { "HOOK", 1.2 }, { "PIERCE", 2.2 }, { "CROWBAR", 2 }, { "NOSEDIVE", 1.9 },
    { "COUNTER", 2.4 }, { "BACKSTAB", 3.2 }, { "EVENING_POST", 2 }, { "MAUL", 1.8 }, { "PARTING_GIFT", 1.3 }, { "SOOT", 1.2 }, { "FULL_BEAM", 1.9 }, { "TOLL", 1.3 }, { "BARRIER", 8 }, { "FULL_GLARE", 8 }, { "LAST_LIGHT", 16 }, { "DECREE", 1.5 },
    { "INSPECTION", 1.7 }, { "LULLABY", 0.6 }, { "RUNNING_STITCH", 1.5 },
    { "QUICK_THRUST", 0.16 }, { "ON_THE_HOUSE", 1.1 }, { "ALARM", 1 }, { "DROWSY", 0.3 }, { "SWARM", 0.45 }, { "PARCEL", 1.8 },
    { "TRIP", 1.1 }, { "SWEEP_DOWN", 2.4 }, { "HAUL_FAR", 1.2 }, { "HAUL_NEAR", 1.2 }, { "OMEN", 0 }, { "ROOM_FOR_ONE", 0 },
    { "AT_DANGER", 0.6 }, { "PUSH_OFF", 1.7 }, { "SECOND_OPINION", 1.8 }, { "STITCHES", 0 }, { "FIRST_VOICE", 0.7 }, { "THIRD_VOICE", 0.7 },
    -- ultimates
    { "BARRAGE", 2.6 }, { "EXECUTION", 0.6 }, { "TERMINUS", 3.4 }, { "CLEAR_NIGHT", 6 }, { "STEAM", 1.6 }, { "ALL_IN", 4.2 }, { "LIGHTS_OUT", 2.2 },
    { "FINAL_EDITION", 4.5 }, { "FREE_FALL", 1.7 }, { "DEMOLITION", 3.2 }, { "LIGHTHOUSE", 2.4 }, { "EMBARGO", 2.8 }, { "GLARE", 2.2 },
    { "POLE_TURN", 2.2 }, { "SLACK_WATER", 0.8 },
    { "LAST_TRAIN", 1.55 }, { "FAR_BANK", 2.2 }, { "NIGHT_OPERATION", 1 },
    -- bosses
    { "ANCHOR", 5 }, { "CARGO_HOOK", 3.3 }, { "RAM", 4 }, { "BURNING_OIL", 0.7 }, { "CANDLE", 2.8 }, { "GREAT_GUN", 10 },
    -- orders of ships
    { "BROADSIDE", 0.4 }, { "FOG", 0.1 }, { "FALLING_CRANE", 1.6 }, { "FOG_BURST", 0.8 },
}

m_dicDamageTempletStrID = {}

for i, factor in ipairs(FACTORS) do
    m_dicDamageTempletStrID[i] = { m_DamageTempletName = factor[1], m_fAtkFactor = factor[2], m_fAtkFactorPVP = factor[2] }
end
