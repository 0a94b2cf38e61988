-- What flies, falls or lies about in a battle and hurts or helps by itself. The look of each is a layout of its own.

-- Flies straight until it hits somebody or is spent.
local function shot(id, look, damage, speed, more)
    local row = {
        m_DamageEffectID = id,
        m_MainEffectName = look,
        m_DamageCountMax = 1,
        m_bDamageCountMaxDie = true,
        m_dicZVMState = { {
            m_StateName = "DES_BASE", m_AnimName = "BASE", m_bAnimLoop = true, m_LifeTime = 1.2,
            m_listZVMEventSpeedX = { { m_bAnimTime = false, m_fEventTimeMax = 9, m_SpeedX = speed } },
            m_listZVMEventAttack = { { m_DamageTempletName = damage, m_bAnimTime = false, m_fEventTimeMax = 9, m_fRangeMin = -20, m_fRangeMax = 20 } },
        } },
    }
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

-- Is lobbed to where the target stands now, and bursts there: who walks on is lucky.
local function shell(id, look, burst, damage, time, reach)
    local gravity, muzzleHeight = 3000, 165
    return {
        m_DamageEffectID = id,
        m_MainEffectName = look,
        m_DamageCountMax = 99,
        m_fGAccel = gravity,
        m_dicZVMState = { {
            m_StateName = "DES_BASE", m_AnimName = "BASE", m_bAnimLoop = true, m_LifeTime = time,
            m_listZVMEventMove = { { m_bAnimTime = false, m_bTargetUnit = true, m_bLandMove = true, m_MoveTime = time, m_MoveTrackingType = "TDT_NORMAL" } },
            m_listZVMEventSpeedY = { { m_bAnimTime = false, m_SpeedY = gravity * time / 2 - muzzleHeight / time } },
        } },
        m_listZVMDieEventAttack = { { m_DamageTempletName = damage, m_fRangeMin = -reach, m_fRangeMax = reach, m_AttackUnitCount = 6 } },
        m_listZVMDieEventEffect = { { m_EffectName = burst, m_bLandConnect = true } },
        m_listZVMDieEventSound = { { m_listSoundName = { "FX_EXPLOSION" }, m_fLocalVol = 0.7 } },
    }
end

-- Stays where it is and strikes again and again, the first time with another blow if one is named.
local function field(id, look, damage, reach, count, gap, bursts, first)
    local attacks = {}
    for i = 1, count do
        local time = 0.3 + (i - 1) * gap
        attacks[i] = { m_DamageTempletName = i == 1 and first or damage, m_bAnimTime = false, m_fEventTimeMin = time, m_fEventTimeMax = time, m_fRangeMin = -reach, m_fRangeMax = reach, m_AttackUnitCount = 12 }
    end
    return {
        m_DamageEffectID = id,
        m_MainEffectName = look,
        m_bNoMove = true,
        m_DamageCountMax = 999,
        m_dicZVMState = { {
            m_StateName = "DES_BASE", m_AnimName = "BASE", m_bAnimLoop = true, m_LifeTime = 0.6 + count * gap,
            m_listZVMEventAttack = attacks,
            m_listZVMEventSound = bursts and { { m_bAnimTime = false, m_fEventTime = 0.3, m_listSoundName = { "FX_EXPLOSION" } } } or nil,
        } },
    }
end

m_dicZVMDamageEffectTemplet = {
    shot("DE_LIGHT", "AB_FX_BOLT", "LIGHT", 900),
    shot("DE_TEA", "AB_FX_BOLT_TEA", "LIGHT", 900),
    shot("DE_NOTE", "AB_FX_BOLT_NOTE", "LIGHT", 900),
    shot("DE_HYMN", "AB_FX_BOLT_DARK", "LIGHT", 900),
    shot("DE_STONE", "AB_FX_STONE", "STONE", 800),
    shot("DE_SOOT", "AB_FX_SOOT", "SOOT", 900),
    shot("DE_ACID", "AB_FX_ACID", "ACID", 600),
    shot("DE_KETTLE", "AB_FX_KETTLE", "KETTLE", 800),
    shell("DE_SHELL", "AB_FX_SHELL", "AB_FX_EXPLOSION", "SHELL", 0.7, 130),
    shell("DE_SHELL_DARK", "AB_FX_SHELL_DARK", "AB_FX_EXPLOSION_DARK", "SHELL", 0.7, 130),

    field("DE_BURNT_GROUND", "AB_FX_FIELD", "BURNT_GROUND", 150, 5, 0.6),
    field("DE_DEMOLITION", "AB_FX_DEMOLITION", "DEMOLITION", 320, 1, 0.5, true),

    shot("DE_BEES", "AB_FX_BEES", "BEES", 650),
    field("DE_SWARM", "AB_FX_SWARM", "SWARM", 160, 6, 0.4),
    shell("DE_PACKET", "AB_FX_PACKET", "AB_FX_PACKET_BURST", "PACKET", 0.6, 90),
    shell("DE_PARCEL", "AB_FX_PARCEL", "AB_FX_PARCEL_BANG", "PARCEL", 0.75, 130),

    shot("DE_BUBBLE", "AB_FX_BOLT_BUBBLE", "BUBBLE", 800),
    -- A wire across the lane: whoever walks into it falls, once.
    {
        m_DamageEffectID = "DE_WIRE", m_MainEffectName = "AB_FX_WIRE", m_bNoMove = true, m_DamageCountMax = 99,
        m_dicZVMState = { {
            m_StateName = "DES_BASE", m_AnimName = "BASE", m_bAnimLoop = true, m_LifeTime = 7,
            m_listZVMEventAttack = { {
                m_DamageTempletName = "TRIP", m_bAnimTime = false, m_bHitAir = false, m_fEventTimeMin = 0.1, m_fEventTimeMax = 7,
                m_fRangeMin = -20, m_fRangeMax = 20, m_AttackUnitCount = 20, m_SoundName = "FX_TRAM_BELL", m_fLocalVol = 0.4,
            } },
        } },
    },

    -- Both go down the whole lane and take along whatever has feet. The train comes from behind Roza, the flood from Nell.
    {
        m_DamageEffectID = "DE_LAST_TRAIN", m_MainEffectName = "AB_FX_LAST_TRAIN", m_DamageCountMax = 99,
        m_dicZVMState = { {
            m_StateName = "DES_BASE", m_AnimName = "BASE", m_bAnimLoop = true, m_LifeTime = 2.3,
            m_listZVMEventSpeedX = { { m_bAnimTime = false, m_fEventTimeMax = 9, m_SpeedX = 1700 } },
            m_listZVMEventAttack = { {
                m_DamageTempletName = "LAST_TRAIN", m_bAnimTime = false, m_bHitAir = false, m_fEventTimeMax = 9, m_fRangeMin = -60, m_fRangeMax = 60, m_AttackUnitCount = 12,
            } },
        } },
    },
    {
        m_DamageEffectID = "DE_FLOOD", m_MainEffectName = "AB_FX_FLOOD", m_DamageCountMax = 99,
        m_dicZVMState = { {
            m_StateName = "DES_BASE", m_AnimName = "BASE", m_bAnimLoop = true, m_LifeTime = 1.5,
            m_listZVMEventSpeedX = { { m_bAnimTime = false, m_fEventTimeMax = 9, m_SpeedX = 1250 } },
            m_listZVMEventAttack = { {
                m_DamageTempletName = "FAR_BANK", m_bAnimTime = false, m_bHitAir = false, m_fEventTimeMax = 9, m_fRangeMin = -60, m_fRangeMax = 60, m_AttackUnitCount = 12,
            } },
        } },
    },

    field("DE_BURNING_OIL", "AB_FX_BURNING_OIL", "BURNING_OIL", 155, 6, 0.6),
    field("DE_CANDLE", "AB_FX_CANDLE", "CANDLE", 105, 1, 0.6),

    -- Orders of ships: as wide as their skills say. Each strikes hard enough within two seconds to break off a great blow.
    field("DE_BROADSIDE", "AB_FX_STRIKE", "BROADSIDE", 250, 4, 0.35, true),
    field("DE_FLYBY", "AB_FX_FLYBY", "BROADSIDE", 175, 3, 0.2, true),
    field("DE_FOG_BANK", "AB_FX_FOG_BANK", "FOG", 350, 6, 0.8, false, "FOG_BURST"),
    field("DE_FALLING_CRANE", "AB_FX_FALLING_CRANE", "FALLING_CRANE", 225, 1, 0.5, true),
}
