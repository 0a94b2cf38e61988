-- What units carry for a while. Changes of stats are in ten-thousandths: 3000 is 30 percent, or 0.3 for a rate.

m_dicZVMBuffTemplet = {
    -- Defence.
    { m_BuffID = 1, m_BuffStrID = "BUFF_BRACED", m_fLifeTime = 5, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = 3500 },
    -- What training adds to it. That stat never protects from more than half, so this is another one; and what begins at 0 would never grow.
    { m_BuffID = 18, m_BuffStrID = "BUFF_UNMOVED", m_fLifeTime = 5, m_bShowBuffText = false, m_bShowBuffIcon = false,
        m_StatType1 = "NST_EXTRA_ADJUST_DAMAGE_RECEIVE", m_StatValue1 = -1, m_StatAddPerLevel1 = -400 },
    { m_BuffID = 2, m_BuffStrID = "BUFF_BULKHEAD", m_fLifeTime = 10, m_bBarrierHPRate = true, m_fBarrierHP = 0.2, m_fBarrierHPPerLevel = 0.012 },
    { m_BuffID = 3, m_BuffStrID = "BUFF_STEAM", m_fLifeTime = 8, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = 3000, m_StatType2 = "NST_EVADE", m_StatFactor2 = 5000 },
    { m_BuffID = 4, m_BuffStrID = "BUFF_DUCKED", m_fLifeTime = 1.5, m_fLifeTimePerLevel = 1, m_StatType1 = "NST_EVADE", m_StatValue1 = 8000000 },
    -- She carries it; those around her carry its copies, and half of what hits them goes to her.
    { m_BuffID = 5, m_BuffStrID = "BUFF_NIGHT_WATCH", m_fLifeTime = 6, m_Range = 400, m_AffectMasterTeam = true, m_fDamageTransfer = 0.4 },
    { m_BuffID = 6, m_BuffStrID = "BUFF_UNTIL_MORNING", m_fLifeTime = 7, m_ApplyStatus = { "NUSE_IMMORTAL" }, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = 3000 },
    { m_BuffID = 7, m_BuffStrID = "BUFF_UNDYING", m_fLifeTime = 4, m_ApplyStatus = { "NUSE_IMMORTAL" }, m_bAllowBoss = false },
    { m_BuffID = 8, m_BuffStrID = "BUFF_UNSEEN", m_fLifeTime = 3, m_ApplyStatus = { "NUSE_CLOCKING" } },
    { m_BuffID = 9, m_BuffStrID = "BUFF_DUG_IN", m_fLifeTime = 5, m_MaxOverlapCount = 3, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = 1200 },
    { m_BuffID = 10, m_BuffStrID = "BUFF_SAFE_HARBOUR", m_fLifeTime = 8, m_bBarrierHPRate = true, m_fBarrierHP = 0.25 },
    { m_BuffID = 11, m_BuffStrID = "BUFF_DRENCHED", m_fLifeTime = 4, m_ApplyStatus = { "NUSE_BLOCK_DEBUFF" } },

    -- League battles. The ships' copies only tell the HUD.
    { m_BuffID = 901, m_BuffStrID = "BUFF_LEAGUE_RAGE", m_bInfinity = true, m_StatType1 = "NST_ATTACK_SPEED_RATE", m_StatValue1 = 2000 },
    { m_BuffID = 902, m_BuffStrID = "BUFF_LEAGUE_RAGE_SHIP", m_bInfinity = true },
    { m_BuffID = 903, m_BuffStrID = "BUFF_LEAGUE_DEADLINE", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = 1500, m_StatAddPerLevel1 = 1500 },
    { m_BuffID = 904, m_BuffStrID = "BUFF_LEAGUE_DEADLINE_SHIP", m_bInfinity = true },
    -- Strength.
    { m_BuffID = 20, m_BuffStrID = "BUFF_WARMTH", m_fLifeTime = 6, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = 150, m_StatAddPerLevel1 = 9 },
    { m_BuffID = 21, m_BuffStrID = "BUFF_STEADY", m_fLifeTime = 6, m_StatType1 = "NST_ATTACK_SPEED_RATE", m_StatValue1 = 4000 },
    { m_BuffID = 22, m_BuffStrID = "BUFF_WARMED_UP", m_fLifeTime = 9, m_MaxOverlapCount = 5, m_StatType1 = "NST_ATTACK_SPEED_RATE", m_StatValue1 = 1000 },
    { m_BuffID = 23, m_BuffStrID = "BUFF_ENSEMBLE", m_bInfinity = true, m_Range = 450, m_AffectMasterTeam = true, m_StatType1 = "NST_ATTACK_SPEED_RATE", m_StatValue1 = 1200 },
    { m_BuffID = 24, m_BuffStrID = "BUFF_ENCORE", m_fLifeTime = 7, m_StatType1 = "NST_SKILL_COOL_TIME_REDUCE_RATE", m_StatValue1 = 6000 },
    { m_BuffID = 25, m_BuffStrID = "BUFF_OVATION", m_fLifeTime = 10, m_StatType1 = "NST_ATK", m_StatFactor1 = 3000, m_StatType2 = "NST_ATTACK_SPEED_RATE", m_StatValue2 = 2000 },
    { m_BuffID = 26, m_BuffStrID = "BUFF_FULL_THROTTLE", m_fLifeTime = 8, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = 4000, m_StatType2 = "NST_ATTACK_SPEED_RATE", m_StatValue2 = 2000 },
    { m_BuffID = 27, m_BuffStrID = "BUFF_HYMN", m_fLifeTime = 8, m_StatType1 = "NST_ATK", m_StatFactor1 = 2500 },
    { m_BuffID = 28, m_BuffStrID = "BUFF_UNMASKED", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = 3000, m_StatType2 = "NST_ATTACK_SPEED_RATE", m_StatValue2 = 3500 },

    -- Harm.
    -- Wounds take a share of the full HP each second. With a damage templet they would not hurt: that strikes only while the giver carries the buff too.
    { m_BuffID = 40, m_BuffStrID = "BUFF_BLEEDING", m_bDebuff = true, m_bAllowBoss = false, m_fLifeTime = 4, m_MaxOverlapCount = 3, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = -60 },
    { m_BuffID = 41, m_BuffStrID = "BUFF_ACID", m_bDebuff = true, m_bAllowBoss = false, m_fLifeTime = 4, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = -60 },
    { m_BuffID = 42, m_BuffStrID = "BUFF_SCALDED", m_bDebuff = true, m_fLifeTime = 5, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = -4000, m_StatType2 = "NST_ATTACK_SPEED_RATE", m_StatValue2 = -2000 },
    { m_BuffID = 43, m_BuffStrID = "BUFF_PRIED_OPEN", m_bDebuff = true, m_fLifeTime = 7, m_StatType1 = "NST_DEF", m_StatFactor1 = -5000, m_StatType2 = "NST_DAMAGE_REDUCE_RATE", m_StatValue2 = -1500 },
    { m_BuffID = 44, m_BuffStrID = "BUFF_MARKED", m_bDebuff = true, m_bUnitDieEvent = true, m_fLifeTime = 8, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = -2500 },
    { m_BuffID = 45, m_BuffStrID = "BUFF_FOGGED", m_bDebuff = true, m_fLifeTime = 3, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = -5000, m_StatType2 = "NST_HIT", m_StatFactor2 = -6000 },
    { m_BuffID = 46, m_BuffStrID = "BUFF_DAZZLED", m_bDebuff = true, m_fLifeTime = 6, m_StatType1 = "NST_HIT", m_StatFactor1 = -8000 },
    { m_BuffID = 47, m_BuffStrID = "BUFF_SEWN_UP", m_bDebuff = true, m_fLifeTime = 5, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = -8000, m_StatType2 = "NST_EVADE", m_StatFactor2 = -5000 },
    { m_BuffID = 48, m_BuffStrID = "BUFF_DUST", m_bDebuff = true, m_fLifeTime = 4, m_ApplyStatus = { "NUSE_NOHEAL" } },

    -- He said that it would happen, and now it does not.
    { m_BuffID = 12, m_BuffStrID = "BUFF_FOREWARNED", m_fLifeTime = 4, m_ApplyStatus = { "NUSE_FORCE_EVADE" } },
    { m_BuffID = 13, m_BuffStrID = "BUFF_IN_THE_COAT", m_fLifeTime = 3, m_ApplyStatus = { "NUSE_CLOCKING", "NUSE_INVINCIBLE" }, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = 300 },
    { m_BuffID = 14, m_BuffStrID = "BUFF_NO_NET", m_fLifeTime = 5, m_ApplyStatus = { "NUSE_FORCE_EVADE" }, m_StatType1 = "NST_ATTACK_SPEED_RATE", m_StatValue1 = 3000 },
    { m_BuffID = 15, m_BuffStrID = "BUFF_SLACK_SHIELD", m_fLifeTime = 8, m_bBarrierHPRate = true, m_fBarrierHP = 0.18 },
    -- In less than a second cooldowns run on by twelve.
    { m_BuffID = 29, m_BuffStrID = "BUFF_QUIET_EVENING", m_fLifeTime = 0.9, m_bShowBuffText = false, m_StatType1 = "NST_SKILL_COOL_TIME_REDUCE_RATE", m_StatValue1 = 125000 },
    { m_BuffID = 50, m_BuffStrID = "BUFF_SLACK_WATER", m_bDebuff = true, m_fLifeTime = 6, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = -8000, m_StatType2 = "NST_ATTACK_SPEED_RATE", m_StatValue2 = -3500 },

    { m_BuffID = 16, m_BuffStrID = "BUFF_LINE_CLEAR", m_fLifeTime = 6, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = 6000, m_StatType2 = "NST_ATTACK_SPEED_RATE", m_StatValue2 = 1500 },
    { m_BuffID = 17, m_BuffStrID = "BUFF_STITCHED", m_fLifeTime = 3, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = 800 },

    -- Bosses, after their heaviest blow: everybody hurts them more.
    { m_BuffID = 49, m_BuffStrID = "BUFF_LAID_OPEN", m_fLifeTime = 4, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = -6000 },

    -- Orders of the operators.
    { m_BuffID = 60, m_BuffStrID = "BUFF_STAND_READY", m_fLifeTime = 8, m_fLifeTimePerLevel = 0.4, m_StatType1 = "NST_DAMAGE_REDUCE_RATE", m_StatValue1 = 1500, m_StatAddPerLevel1 = 150 },
    { m_BuffID = 61, m_BuffStrID = "BUFF_TEA_BREAK", m_fLifeTime = 8, m_fLifeTimePerLevel = 0.4, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = 200, m_StatAddPerLevel1 = 20 },
    { m_BuffID = 62, m_BuffStrID = "BUFF_EYES_OPEN", m_fLifeTime = 10, m_fLifeTimePerLevel = 0.4, m_ApplyStatus = { "NUSE_DETECTER" }, m_StatType1 = "NST_CRITICAL", m_StatFactor1 = 5000, m_StatAddPerLevel1 = 500 },
    { m_BuffID = 63, m_BuffStrID = "BUFF_POWER_CUT", m_bDebuff = true, m_fLifeTime = 7, m_fLifeTimePerLevel = 0.3, m_StatType1 = "NST_ATK", m_StatFactor1 = -2500, m_StatAddPerLevel1 = -150 },

    -- Orders of ships.
    { m_BuffID = 70, m_BuffStrID = "BUFF_HOLD_THE_PIER", m_fLifeTime = 10, m_bBarrierHPRate = true, m_fBarrierHP = 0.15 },
    -- Of one battle: a choir that keeps others on their feet, a crew that mends its hull.
    { m_BuffID = 31, m_BuffStrID = "BUFF_REFRAIN", m_bInfinity = true, m_Range = 450, m_AffectMe = false, m_AffectMasterTeam = true, m_ApplyStatus = { "NUSE_IMMORTAL" } },
    -- While something great winds up, whoever stands around it scratches in vain. What ships drop hits as hard as ever.
    { m_BuffID = 33, m_BuffStrID = "BUFF_UNSHAKEN", m_fLifeTime = 10, m_bShowBuffText = false, m_StatType1 = "NST_UNIT_TYPE_COUNTER_DAMAGE_REDUCE_RATE", m_StatValue1 = 80000,
        m_StatType2 = "NST_UNIT_TYPE_SOLDIER_DAMAGE_REDUCE_RATE", m_StatValue2 = 80000, m_StatType3 = "NST_UNIT_TYPE_MECHANIC_DAMAGE_REDUCE_RATE", m_StatValue3 = 80000 },
    -- And who stands back for it, alone and still, is an easy mark for a ship: he dodges none of her volleys.
    { m_BuffID = 35, m_BuffStrID = "BUFF_IN_SIGHT", m_fLifeTime = 10, m_bShowBuffText = false, m_StatType1 = "NST_MOVE_TYPE_LAND_DAMAGE_REDUCE_RATE", m_StatValue1 = -20000,
        m_StatType2 = "NST_LONG_RANGE_DAMAGE_REDUCE_RATE", m_StatValue2 = -20000, m_StatType3 = "NST_EVADE", m_StatFactor3 = -10000 },
    -- Those who come all together cover each other; what a ship drops among them hits all the harder.
    { m_BuffID = 37, m_BuffStrID = "BUFF_CLOSE_RANKS", m_bInfinity = true, m_bShowBuffText = false, m_StatType1 = "NST_UNIT_TYPE_COUNTER_DAMAGE_REDUCE_RATE", m_StatValue1 = 45000,
        m_StatType2 = "NST_UNIT_TYPE_SOLDIER_DAMAGE_REDUCE_RATE", m_StatValue2 = 45000, m_StatType3 = "NST_UNIT_TYPE_MECHANIC_DAMAGE_REDUCE_RATE", m_StatValue3 = 45000 },
    { m_BuffID = 38, m_BuffStrID = "BUFF_IN_ONE_PLACE", m_bInfinity = true, m_bShowBuffText = false, m_StatType1 = "NST_MOVE_TYPE_LAND_DAMAGE_REDUCE_RATE", m_StatValue1 = -20000,
        m_StatType2 = "NST_LONG_RANGE_DAMAGE_REDUCE_RATE", m_StatValue2 = -20000 },
    -- Nothing gets through to them but for a while after their greatest blow. And what hangs on a chain goes nowhere, and strikes only when the battle calls for it.
    { m_BuffID = 32, m_BuffStrID = "BUFF_PLATED", m_bInfinity = true, m_bShowBuffText = false, m_StatType1 = "NST_EXTRA_ADJUST_DAMAGE_RECEIVE", m_StatValue1 = -9700 },
    { m_BuffID = 34, m_BuffStrID = "BUFF_LAID_BARE", m_fLifeTime = 24, m_bShowBuffText = false, m_MasterEffectName = "AB_FX_WEAK_POINT", m_StatType1 = "NST_EXTRA_ADJUST_DAMAGE_RECEIVE", m_StatValue1 = 32000 },
    { m_BuffID = 36, m_BuffStrID = "BUFF_ON_A_CHAIN", m_bInfinity = true, m_bShowBuffText = false, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = -9000, m_StatType2 = "NST_SKILL_COOL_TIME_REDUCE_RATE", m_StatValue2 = -10000 },
    -- Who holds the clock calls when it strikes, and not when he is hurt. And he is hurt more by ships than by people.
    { m_BuffID = 39, m_BuffStrID = "BUFF_BY_THE_CLOCK", m_bInfinity = true, m_bShowBuffText = false, m_StatType1 = "NST_UNIT_TYPE_COUNTER_DAMAGE_REDUCE_RATE", m_StatValue1 = 10000,
        m_StatType2 = "NST_UNIT_TYPE_SOLDIER_DAMAGE_REDUCE_RATE", m_StatValue2 = 10000, m_StatType3 = "NST_UNIT_TYPE_MECHANIC_DAMAGE_REDUCE_RATE", m_StatValue3 = 10000 },
    { m_BuffID = 30, m_BuffStrID = "BUFF_PATCHED_UP", m_bInfinity = true, m_StatType1 = "NST_HP_REGEN_RATE", m_StatValue1 = 100 },

    -- For the whole battle.
    { m_BuffID = 80, m_BuffStrID = "BUFF_BC_FOG", m_bInfinity = true, m_StatType1 = "NST_HIT", m_StatFactor1 = -3000 },
    { m_BuffID = 78, m_BuffStrID = "BUFF_BC_RAIN", m_bInfinity = true, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = -2000 },
    { m_BuffID = 79, m_BuffStrID = "BUFF_BC_EMBOLDENED", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = 1500 },
    { m_BuffID = 81, m_BuffStrID = "BUFF_BC_STEADY_AIM", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = 300, m_StatAddPerLevel1 = 60 },
    { m_BuffID = 82, m_BuffStrID = "BUFF_BC_WARM_COATS", m_bInfinity = true, m_StatType1 = "NST_HP", m_StatFactor1 = 300, m_StatAddPerLevel1 = 60 },
    { m_BuffID = 83, m_BuffStrID = "BUFF_BC_SHORT_BREAKS", m_bInfinity = true, m_StatType1 = "NST_SKILL_COOL_TIME_REDUCE_RATE", m_StatValue1 = 300, m_StatAddPerLevel1 = 60 },
    { m_BuffID = 84, m_BuffStrID = "BUFF_BC_GOOD_SHOES", m_bInfinity = true, m_StatType1 = "NST_MOVE_SPEED_RATE", m_StatValue1 = 500, m_StatAddPerLevel1 = 100 },
    { m_BuffID = 85, m_BuffStrID = "BUFF_BC_LOUD_RADIO", m_bInfinity = true, m_StatType1 = "NST_CRITICAL", m_StatFactor1 = 500, m_StatAddPerLevel1 = 100 },
    { m_BuffID = 86, m_BuffStrID = "BUFF_BC_SECOND_WIND", m_bInfinity = true, m_StatType1 = "NST_HEAL_RATE", m_StatValue1 = 500, m_StatAddPerLevel1 = 100 },
    -- In a trim: the deeper, the harder; and what befalls a squad that is too weak for the level.
    { m_BuffID = 181, m_BuffStrID = "BUFF_BC_TRIM_DEPTH", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = 25, m_StatAddPerLevel1 = 25, m_StatType2 = "NST_HP", m_StatFactor2 = 25, m_StatAddPerLevel2 = 25 },
    { m_BuffID = 182, m_BuffStrID = "BUFF_BC_OUTMATCHED_1", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = -500 },
    { m_BuffID = 183, m_BuffStrID = "BUFF_BC_OUTMATCHED_2", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = -1500 },
    { m_BuffID = 184, m_BuffStrID = "BUFF_BC_OUTMATCHED_3", m_bInfinity = true, m_StatType1 = "NST_ATK", m_StatFactor1 = -3000 },
}

-- Artifacts of dives. A second of the same kind counts as a level.
for index, artifact in ipairs {
    { "MOON_PEARL", "NST_HP", 2500 }, { "LANTERN_FISH", "NST_DEF", 4000 }, { "HARPOON", "NST_ATK", 2500 }, { "DIVING_HELMET", "NST_DEF", 4000 },
    { "PROPELLER", "NST_MOVE_SPEED_RATE", 3000, true }, { "OIL_CAN", "NST_DEF", 4000 }, { "MESSAGE_BOTTLE", "NST_HIT", -6000 }, { "LIFE_RING", "NST_HP", 3000 },
    { "DIVE_STEADY_AIM", "NST_ATK", 1500 }, { "DIVE_WARM_COATS", "NST_HP", 1500 }, { "DIVE_GOOD_SHOES", "NST_MOVE_SPEED_RATE", 2000, true },
    { "DIVE_SHORT_BREAKS", "NST_SKILL_COOL_TIME_REDUCE_RATE", 2000, true }, { "DIVE_LOUD_RADIO", "NST_CRITICAL", 4000 }, { "DIVE_SECOND_WIND", "NST_HEAL_RATE", 3000, true },
} do
    local name, stat, value, isRate = table.unpack(artifact)
    table.insert(m_dicZVMBuffTemplet, {
        m_BuffID = 230 + index, m_BuffStrID = "BUFF_BC_" .. name, m_bInfinity = true, m_StatType1 = stat, m_StatAddPerLevel1 = value // 2,
        [isRate and "m_StatValue1" or "m_StatFactor1"] = value,
    })
end

-- Weather that only bosses bring.
for index, weather in ipairs {
    { "HIGH_TIDE", "NST_MOVE_SPEED_RATE", -2500 }, { "GALE", "NST_ATTACK_SPEED_RATE", -1500 }, { "THUNDERSTORM", "NST_DEF", nil, -3000 },
    { "HEAT_WAVE", "NST_HEAL_RATE", -3000 }, { "SNOW", "NST_SKILL_COOL_TIME_REDUCE_RATE", -1500 },
} do
    table.insert(m_dicZVMBuffTemplet, { m_BuffID = 109 + index, m_BuffStrID = "BUFF_BC_" .. weather[1], m_bInfinity = true,
        m_StatType1 = weather[2], m_StatValue1 = weather[3], m_StatFactor1 = weather[4] })
end

-- What a squad takes upon itself against a boss, or is helped with, in three steps.
for index, burden in ipairs {
    { "BLUNT_BLADES", "NST_ATK", nil, -1000 }, { "CRACKED_PLATES", "NST_DEF", nil, -2000 }, { "SHORT_BREATH", "NST_HP", nil, -1000 },
    { "SHORT_RATIONS", "NST_ATTACK_SPEED_RATE", -1000 }, { "NO_MEDICS", "NST_HEAL_RATE", -3000 },
    { "JAMMED_RADIO", "NST_SKILL_COOL_TIME_REDUCE_RATE", -2000 }, { "BAD_TEMPER", "NST_ATK", nil, 1000 },
    { "FRESH_EDGES", "NST_ATK", nil, 1000 }, { "SPARE_PLATES", "NST_DEF", nil, 2000 }, { "HOT_SOUP", "NST_HP", nil, 1000 },
} do
    for step = 1, 3 do
        table.insert(m_dicZVMBuffTemplet, { m_BuffID = 116 + 4 * index + step, m_BuffStrID = "BUFF_BC_" .. burden[1] .. "_" .. step, m_bInfinity = true,
            m_StatType1 = burden[2], m_StatValue1 = burden[3] and step * burden[3], m_StatFactor1 = burden[4] and step * burden[4] })
    end
end

-- What the artifacts of a guild do. Five of a kind add up.
for group, artifact in ipairs {
    { "BORROWED_FLAME", "NST_ATK", nil, 300 }, { "TALL_UMBRELLA", "NST_DEF", nil, 600 }, { "ROOF_GARDEN", "NST_HP", nil, 300 },
    { "TAILWIND", "NST_MOVE_SPEED_RATE", 400 }, { "NIGHT_BELL", "NST_SKILL_COOL_TIME_REDUCE_RATE", 300 }, { "FAR_GLASS", "NST_CRITICAL_DAMAGE_RATE", 600 },
    { "LUCKY_HAND", "NST_CRITICAL", nil, 600 }, { "CRANE_MAGNET", "NST_ATK", nil, 500 },
} do
    for order = 1, 5 do
        table.insert(m_dicZVMBuffTemplet, { m_BuffID = 295 + 5 * group + order, m_BuffStrID = "BUFF_BC_" .. artifact[1] .. "_" .. order,
            m_bInfinity = true, m_StatType1 = artifact[2], m_StatValue1 = artifact[3], m_StatFactor1 = artifact[4] })
    end
end

-- What ships do for all who fight beside them.
for index, help in ipairs { { "NIGHT_RATES", "NST_ATK", 1000 }, { "WIND_AT_THE_BACK", "NST_HIT", 1500 }, { "QUIET_HARBOUR", "NST_HP", 1000 }, { "THICK_WALLS", "NST_DEF", 1500 } } do
    table.insert(m_dicZVMBuffTemplet, { m_BuffID = 250 + index, m_BuffStrID = "BUFF_" .. help[1], m_bInfinity = true, m_bShowBuffText = false, m_bShowBuffIcon = false, m_Range = 99999, m_AffectMe = false,
        m_AffectMasterTeam = true, m_StatType1 = help[2], m_StatFactor1 = help[3] })
end

-- The support in raids, whose level is in the name.
for level = 1, 5 do
    for id, support in pairs { [200] = { "ATTACK", "NST_ATK" }, [210] = { "HEALTH", "NST_HP" } } do
        table.insert(m_dicZVMBuffTemplet, {
            m_BuffID = id + level, m_BuffStrID = "BUFF_RAID_" .. support[1] .. "_" .. level, m_bInfinity = true, m_StatType1 = support[2], m_StatFactor1 = 500 + 300 * level,
        })
    end
    table.insert(m_dicZVMBuffTemplet, {
        m_BuffID = 220 + level, m_BuffStrID = "BUFF_RAID_SKILLS_" .. level, m_bInfinity = true, m_StatType1 = "NST_SKILL_COOL_TIME_REDUCE_RATE", m_StatValue1 = 500 + 300 * level,
    })
end

-- The icon above a unit tells what a buff does first, and whether that is good.
local icons = {
    NST_ATK = "ATTACK", NST_CRITICAL = "AIM", NST_HIT = "AIM", NST_DEF = "DEFENCE", NST_DAMAGE_REDUCE_RATE = "DEFENCE", NST_EVADE = "DEFENCE",
    NST_HP = "HEALTH", NST_HP_REGEN_RATE = "HEALTH", NST_HEAL_RATE = "HEALTH", NST_ATTACK_SPEED_RATE = "SPEED", NST_MOVE_SPEED_RATE = "SPEED",
    NST_SKILL_COOL_TIME_REDUCE_RATE = "SKILL",
}
for _, buff in ipairs(m_dicZVMBuffTemplet) do
    local isBad = buff.m_bDebuff or (buff.m_StatValue1 or buff.m_StatFactor1 or 0) < 0
    local isWound = isBad and buff.m_StatType1 == "NST_HP_REGEN_RATE"
    local kind = buff.m_fBarrierHP and "BARRIER" or isWound and "WOUND" or icons[buff.m_StatType1] or "STATUS"
    buff.m_IconName = buff.m_IconName or "BUFF_" .. kind .. (isBad and "_DOWN" or "_UP")
end

-- What is seen on whoever carries a buff, as AB_FX_BUFF_ and that word. Those that last the whole battle for everybody show nothing.
local LOOKS = {
    BRACED = "GUARD", STEAM = "GUARD", DUG_IN = "GUARD", STAND_READY = "GUARD", NIGHT_WATCH = "GUARD",
    BULKHEAD = "BARRIER", SAFE_HARBOUR = "BARRIER", HOLD_THE_PIER = "BARRIER_SHIP",
    DUCKED = "EVASIVE", UNTIL_MORNING = "UNDYING", UNDYING = "UNDYING", DRENCHED = "WET", WARMTH = "MENDING", TEA_BREAK = "MENDING",
    STEADY = "HASTE", WARMED_UP = "HASTE", FULL_THROTTLE = "HASTE", ENCORE = "MUSIC", OVATION = "POWER", EYES_OPEN = "KEEN",
    HYMN = "POWER_DARK", UNMASKED = "POWER_DARK",
    BLEEDING = "BLEEDING", ACID = "ACID", SCALDED = "WEAK", POWER_CUT = "WEAK", PRIED_OPEN = "BROKEN", MARKED = "MARKED",
    FOGGED = "HAZE", DAZZLED = "HAZE", DUST = "HAZE", SEWN_UP = "SEWN",
    FOREWARNED = "BUBBLE", IN_THE_COAT = "COAT", NO_NET = "EVASIVE", SLACK_SHIELD = "BARRIER", SLACK_WATER = "WEAK",
    LINE_CLEAR = "HASTE", STITCHED = "SEWN",
}
local AURAS = { NIGHT_WATCH = "AB_FX_AURA_WATCH", ENSEMBLE = "AB_FX_AURA_MUSIC" }

for _, buff in ipairs(m_dicZVMBuffTemplet) do
    local name = buff.m_BuffStrID:gsub("^BUFF_", "")
    buff.m_MasterEffectName = buff.m_MasterEffectName or LOOKS[name] and "AB_FX_BUFF_" .. LOOKS[name]
    buff.m_SlaveEffectName = buff.m_MasterEffectName
    buff.m_RangeEffectName = AURAS[name]
    buff.m_BarrierDamageEffectName = buff.m_fBarrierHP and "AB_FX_HIT_BARRIER"
end
