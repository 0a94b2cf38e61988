-- What a hit does besides its damage. Speeds are units a second; times are seconds.

-- Pushes back, the harder the farther, and for a moment both stand still so that the blow can be felt.
local function push(speed, more)
    local hit = { m_BackSpeedX = speed, m_BackSpeedKeepTimeX = 0.08, m_fStopTimeAtk = 0.04, m_fStopTimeDef = 0.06 }
    for key, value in pairs(more or {}) do hit[key] = value end
    return hit
end

-- Breaks off what the defender is doing.
local function stagger(speed, more)
    local hit = push(speed, more)
    hit.m_ReActType = hit.m_ReActType or "NRT_DAMAGE_A"
    hit.m_CrashSuperArmorLevel = hit.m_CrashSuperArmorLevel or "NSAL_SKILL"
    return hit
end

local function throwUp(speed, height, more)
    local hit = stagger(speed, more)
    hit.m_ReActType = "NRT_DAMAGE_UP"
    hit.m_BackSpeedJumpY = height
    hit.m_BackSpeedKeepTimeJumpY = 0.15
    hit.m_fCameraCrashGap, hit.m_fCameraCrashTime = 10, 0.25
    return hit
end

local HITS = {
    SHOT = push(40), BURST = { m_fLocalVol = 0.5 }, SNIPE = push(140), CANNON = push(120), SHIP_GUN = push(60), SHIP_CANNON = stagger(240),
    LIGHT = {}, ACID = { m_DefenderBuff = "BUFF_ACID" }, SHELL = stagger(160), STONE = { m_fStunTime = 1.2 },
    KETTLE = { m_DefenderBuff = "BUFF_SCALDED" },
    DUTY = {}, BEAM = {}, BURNT_GROUND = { m_HitSoundName = "" }, STITCH = push(60), HOSE = push(420),
    -- Whatever flies is nailed to the air for a moment.
    PIN = { m_fStunTime = 0.6 },

    PUNCH = push(60), CUT = push(70), STAB = {}, BLEEDING_CUT = { m_DefenderBuff = "BUFF_BLEEDING" }, HAMMER = push(160, { m_HitSoundName = "FX_HIT_METAL" }), SHOVE = stagger(320),
    CLAW = push(30), PEAL = push(40, { m_HitSoundName = "FX_HIT_METAL" }), KEG = throwUp(300, 450), DUST = { m_DefenderBuff = "BUFF_DUST", m_HitSoundName = "" },

    POINT_BLANK = stagger(350), RUN_OVER = throwUp(150, 500), LANDING = throwUp(250, 450),
    -- Towards the one who holds the rope.
    HOOK = stagger(-1400, { m_BackSpeedKeepTimeX = 0.25, m_fStunTime = 1 }),
    PIERCE = push(100), CROWBAR = stagger(60, { m_DefenderBuff = "BUFF_PRIED_OPEN", m_bCrashBarrier = true, m_HitSoundName = "FX_HIT_METAL" }), NOSEDIVE = stagger(150),
    COUNTER = stagger(300, { m_fStunTime = 0.8 }), BACKSTAB = push(0), EVENING_POST = { m_DefenderBuff = "BUFF_MARKED" },
    MAUL = throwUp(600, 400), PARTING_GIFT = push(200), TOLL = throwUp(100, 500, { m_fStunTime = 0.5 }), BARRIER = throwUp(100, 500, { m_fStunTime = 0.5 }), FULL_GLARE = throwUp(500, 200), LAST_LIGHT = throwUp(100, 500), DECREE = stagger(250),
    -- Contraband: what makes the other side strong is taken away.
    INSPECTION = push(60, { m_DeleteBuffCount = 3, m_bCrashBarrier = true }),
    LULLABY = { m_ApplyStatusEffect = "NUSE_SLEEP", m_fApplyStatusTime = 2.5 }, RUNNING_STITCH = { m_DefenderBuff = "BUFF_SEWN_UP" },

    SOOT = { m_DefenderBuff = "BUFF_FOGGED" }, FULL_BEAM = { m_fStunTime = 0.8 },

    BARRAGE = stagger(200), EXECUTION = { m_fInstantKillHPRate = 0.15 }, TERMINUS = throwUp(350, 700), CLEAR_NIGHT = stagger(400),
    STEAM = stagger(700), ALL_IN = throwUp(300, 600), LIGHTS_OUT = { m_ApplyStatusEffect = "NUSE_SILENCE", m_fApplyStatusTime = 5 },
    FINAL_EDITION = stagger(300, { m_fInstantKillHPRate = 0.2 }), FREE_FALL = push(60), DEMOLITION = throwUp(300, 600), LIGHTHOUSE = { m_fStunTime = 1.5 },
    EMBARGO = stagger(200, { m_fCoolTimeDamage = 8 }), GLARE = { m_DefenderBuff = "BUFF_DAZZLED" },

    BEES = { m_HitSoundName = "" }, PACKET = push(60),
    QUICK_THRUST = {}, ON_THE_HOUSE = stagger(260), ALARM = { m_fStunTime = 1, m_HitSoundName = "FX_HIT_METAL" },
    DROWSY = { m_ApplyStatusEffect = "NUSE_SLEEP", m_fApplyStatusTime = 1.6, m_HitSoundName = "" }, SWARM = { m_HitSoundName = "" },
    PARCEL = stagger(140, { m_bCrashBarrier = true }),

    BUBBLE = { m_HitSoundName = "" }, POLE = push(70),
    -- Face down on the pavement.
    TRIP = stagger(40, { m_ReActType = "NRT_DAMAGE_DOWN", m_fStunTime = 0.6 }), SWEEP_DOWN = stagger(60, { m_fStunTime = 1 }),
    POLE_TURN = throwUp(260, 420),
    HAUL_FAR = stagger(-1400, { m_BackSpeedKeepTimeX = 0.3, m_fStunTime = 0.8 }), HAUL_NEAR = stagger(-750, { m_BackSpeedKeepTimeX = 0.25, m_fStunTime = 0.8 }),
    SLACK_WATER = { m_DefenderBuff = "BUFF_SLACK_WATER" },
    -- For our own side: no blows, they only bring the buff.
    OMEN = { m_DefenderBuff = "BUFF_FOREWARNED", m_HitEffect = "", m_HitEffectAir = "", m_HitSoundName = "" },
    ROOM_FOR_ONE = { m_DefenderBuff = "BUFF_IN_THE_COAT", m_HitEffect = "", m_HitEffectAir = "", m_HitSoundName = "" },

    SIGNAL = push(50), OAR = push(130), SCALPEL = { m_DefenderBuff = "BUFF_BLEEDING" },
    -- Signal at danger: nobody on foot moves.
    AT_DANGER = { m_fStunTime = 2 }, PUSH_OFF = stagger(1100, { m_BackSpeedKeepTimeX = 0.3 }), SECOND_OPINION = push(60),
    FIRST_VOICE = push(30), THIRD_VOICE = { m_DefenderBuff = "BUFF_FOGGED" },
    STITCHES = { m_DefenderBuff = "BUFF_STITCHED", m_HitEffect = "", m_HitEffectAir = "", m_HitSoundName = "" },
    LAST_TRAIN = throwUp(320, 750), FAR_BANK = throwUp(1300, 260, { m_BackSpeedKeepTimeX = 0.55, m_fInstantKillHPRate = 0.12 }),
    NIGHT_OPERATION = { m_DefenderBuff = "BUFF_BLEEDING" },

    ANCHOR = throwUp(260, 600, { m_HitSoundName = "FX_HIT_METAL" }), RAM = throwUp(700, 380), CANDLE = stagger(120),
    BURNING_OIL = { m_HitSoundName = "" },
    -- Back to the crane with the cargo.
    CARGO_HOOK = stagger(-1100, { m_BackSpeedKeepTimeX = 0.3, m_fStunTime = 0.8, m_HitSoundName = "FX_HIT_METAL" }),

    GREAT_GUN = throwUp(600, 350), BROADSIDE = stagger(120), FOG = { m_DefenderBuff = "BUFF_FOGGED" }, FOG_BURST = { m_DefenderBuff = "BUFF_FOGGED" }, FALLING_CRANE = throwUp(200, 600),
}

-- What is seen on the victim, as AB_FX_HIT_ and that word. Hits that stand nowhere here look like bullets.
local LOOKS = {
    BLUNT = "PUNCH SHOVE STONE HOOK PEAL LULLABY LANDING NOSEDIVE INSPECTION EMBARGO STEAM TOLL BARRIER FULL_GLARE LAST_LIGHT PACKET PARCEL ALARM POLE TRIP SWEEP_DOWN POLE_TURN HAUL_FAR HAUL_NEAR OAR",
    HEAVY = "HAMMER MAUL CANNON SHIP_GUN SHIP_CANNON SHELL KEG POINT_BLANK BARRAGE CROWBAR RUN_OVER TERMINUS DEMOLITION ANCHOR RAM CARGO_HOOK BROADSIDE GREAT_GUN FALLING_CRANE LAST_TRAIN",
    BLADE = "CUT STAB BLEEDING_CUT COUNTER BACKSTAB ALL_IN EXECUTION SCALPEL SECOND_OPINION NIGHT_OPERATION",
    PIERCE = "SNIPE PIERCE DUTY STITCH PIN RUNNING_STITCH CLEAR_NIGHT EVENING_POST FINAL_EDITION QUICK_THRUST ON_THE_HOUSE",
    CLAW = "CLAW BEES SWARM",
    DARK = "DECREE LIGHTS_OUT CANDLE",
    LIGHT = "LIGHT FULL_BEAM LIGHTHOUSE GLARE SIGNAL AT_DANGER FIRST_VOICE",
    ACID = "ACID",
    WATER = "HOSE KETTLE BUBBLE SLACK_WATER PUSH_OFF FAR_BANK",
    FIRE = "BEAM BURNT_GROUND BURNING_OIL",
    DUST = "DUST SOOT FOG FOG_BURST DROWSY THIRD_VOICE",
}

-- What is heard of it. All others sound like a fist or a bullet.
local SOUNDS = {
    HEAVY = "FX_HIT_HEAVY", BLADE = "FX_HIT_CUT", PIERCE = "FX_HIT_CUT", CLAW = "FX_HIT_CUT", WATER = "FX_HIT_SPLASH", ACID = "FX_HIT_SPLASH",
    FIRE = "FX_HIT_FLARE", LIGHT = "FX_HIT_FLARE", DARK = "FX_HIT_FLARE", DUST = "FX_HIT_FLARE",
}

for look, names in pairs(LOOKS) do
    for name in names:gmatch("%S+") do
        HITS[name].m_HitEffect = "AB_FX_HIT_" .. look
        HITS[name].m_HitEffectAir = "AB_FX_HIT_" .. look
        HITS[name].m_HitSoundName = HITS[name].m_HitSoundName or SOUNDS[look]
    end
end

m_dicDamageTempletStrID = {}

for name, hit in pairs(HITS) do
    hit.m_DamageTempletName = name
    hit.m_HitSoundName = hit.m_HitSoundName or "FX_HIT"
    -- Close to the middle of the body, so that faces stay free.
    hit.m_fHitEffectRange, hit.m_fHitEffectOffsetZ = 26, -14
    table.insert(m_dicDamageTempletStrID, hit)
end
