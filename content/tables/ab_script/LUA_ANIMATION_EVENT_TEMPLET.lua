-- Small scripted scenes of figures on screens. A step is { seconds, kind, text, number, switch, second number }.

local SCENES = {
    -- Of a race. Speeds are parts of the event's way in a second; an event ends with the first of its figures, so things wait on.
    RACE_RUN = { { 0, "SET_MOVE_SPEED", "", 1.25 }, { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true } },
    RACE_SPRINT = { { 0, "SET_MOVE_SPEED", "", 1.7 }, { 0, "ANIMATION_SPINE", "SD_RUN", 1.9, true } },
    RACE_JUMP = {
        { 0, "SET_MOVE_SPEED", "", 0.62 },
        { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true },
        { 0.42, "ANIMATION_ANIMATOR", "RACE_HOP", 1 },
        { 0.42, "PLAY_SOUND", "FX_LANDING" },
    },
    RACE_LEAP = {
        { 0, "SET_MOVE_SPEED", "", 0.64 },
        { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true },
        { 0.3, "ANIMATION_ANIMATOR", "RACE_LEAP", 1 },
        { 0.3, "PLAY_SOUND", "FX_LANDING" },
    },
    RACE_STUMBLE = {
        { 0, "SET_MOVE_SPEED", "", 0.64 },
        { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true },
        { 0.3, "ANIMATION_ANIMATOR", "RACE_STUMBLE", 1 },
        { 0.3, "PLAY_SOUND", "FX_LANDING" },
        { 1.29, "SET_MOVE_SPEED", "", 0.16 },
        { 1.8, "SET_MOVE_SPEED", "", 0.62 },
    },
    RACE_BUMP = {
        { 0, "SET_MOVE_SPEED", "", 0.62 },
        { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true },
        { 0.62, "SET_MOVE_SPEED", "", 0.16 },
        { 0.62, "ANIMATION_ANIMATOR", "RACE_TRIP", 1 },
        { 1.4, "SET_MOVE_SPEED", "", 0.62 },
    },
    RACE_BALK = {
        { 0, "SET_MOVE_SPEED", "", 0.62 },
        { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true },
        { 0.3, "SET_MOVE_SPEED", "", 0.02 },
        { 0.3, "ANIMATION_NAME_SPINE", "SURPRISE", 1.4, true },
        { 1, "SET_MOVE_SPEED", "", 0.66 },
        { 1, "ANIMATION_NAME_SPINE", "RUN", 1.4, true },
        { 1, "ANIMATION_ANIMATOR", "RACE_LEAP", 1 },
    },
    RACE_RIDE = {
        { 0, "SET_MOVE_SPEED", "", 0.42 },
        { 0, "ANIMATION_SPINE", "SD_RUN", 1.4, true },
        { 0.24, "ANIMATION_ANIMATOR", "RACE_RIDE", 1 },
        { 0.54, "SET_MOVE_SPEED", "", 0.5 },
        { 0.54, "PLAY_SOUND", "FX_LANDING" },
        { 1.74, "SET_MOVE_SPEED", "", 0.42 },
    },
    RACE_ROLLS = {
        { 0, "SET_POSITION", "", 0.227 },
        { 0, "ANIMATION_SPINE", "SD_IDLE", 1, true },
        { 0.54, "SET_MOVE_SPEED", "", 0.5 },
        { 0.54, "ANIMATION_NAME_SPINE", "RUN", 1, true },
        { 1.74, "SET_MOVE_SPEED", "", 0.2 },
        { 1.74, "ANIMATION_NAME_SPINE", "DOWN", 1 },
        { 2.1, "SET_MOVE_SPEED", "", 0 },
        { 600, "NO_EVENT" },
    },
    RACE_STANDS = { { 0, "ANIMATION_SPINE", "SD_IDLE", 1, true }, { 600, "NO_EVENT" } },
    RACE_FALLS = { { 0, "ANIMATION_SPINE", "SD_IDLE", 1, true }, { 0.66, "ANIMATION_NAME_SPINE", "DOWN", 1 }, { 600, "NO_EVENT" } },

    -- To wherever the owner has set the end of the way.
    WALK = {
        { 0, "INVERT_MODEL_X_BY_DIRECTION", "", 0, true },
        { 0, "ANIMATION_NAME_SPINE", "WALK", 1, true },
        { 0, "SET_ABSOLUTE_MOVE_SPEED", "", 120 },
    },
    RUN = {
        { 0, "INVERT_MODEL_X_BY_DIRECTION", "", 0, true },
        { 0, "ANIMATION_NAME_SPINE", "RUN", 1, true },
        { 0, "SET_ABSOLUTE_MOVE_SPEED", "", 280 },
    },
    LOOK_AROUND = {
        { 0, "ANIMATION_NAME_SPINE", "IDLE", 1, true },
        { 0.8, "FLIP_MODEL_X" },
        { 1.6, "FLIP_MODEL_X" },
        { 2.4, "NO_EVENT" },
    },
    CHEER = {
        { 0, "ANIMATION_NAME_SPINE", "WIN", 1 },
        { 0.3, "EFFECT_SPAWN_FOLLOW", "ab_fx_common@SPARKLE@BIP01_HEAD", 0, false, 1 },
    },
}

-- In the office. A movement goes on for so many seconds, or several take turns: "LAUGH 3 IDLE 2". Signs follow as { second = sign }.
local function act(movements, signs)
    local steps, at = {}, 0
    for name, seconds in movements:gmatch("(%S+) (%S+)") do
        table.insert(steps, { at, "ANIMATION_NAME_SPINE", name, 1, true })
        at = at + tonumber(seconds)
    end
    table.insert(steps, { at, "NO_EVENT" })
    for second, sign in pairs(signs or {}) do table.insert(steps, { second, "PLAY_EMOTION", "EMO_" .. sign, 1 }) end
    return steps
end

-- With furniture
SCENES.SIT_DOWN = act("SIT 16", { [2] = "WARM", [9] = "MUSIC" })
SCENES.SIT_AND_LAUGH = act("SIT 19", { [5] = "LAUGH", [11] = "TALK" })
SCENES.SIT_AND_THINK = act("SIT 22", { [3] = "IMAGINE", [14] = "EXCLAMATION" })
SCENES.LIE_DOWN = act("SLEEP 28", { [26] = "STAR" })
SCENES.DESK_WORK = act("WORK 9 SERIOUS 3 WORK 6", { [9] = "QUESTION", [12] = "EXCLAMATION" })
SCENES.HIT_THE_BAG = act("SLASH 1.56 THRUST 1.36 SLASH_UP 0.82 IDLE 1.5 SMASH 1.9 TIRED 2.5", { [1] = "ANGRY", [7.5] = "SWEAT" })
SCENES.SING_ON_STAGE = act("WIN 6.4 PRIDE 3 WIN 6.4", { [0.5] = "MUSIC", [4] = "STAR", [9.5] = "MUSIC" })
SCENES.DANCE = act("WIN 4.8 LAUGH 1", { [0] = "MUSIC" })
SCENES.WONDER_AT_IT = { { 0, "PLAY_EMOTION", "EMO_QUESTION", 1 } }

-- Alone
SCENES.YAWN = act("TIRED 3", { [0.5] = "GLOOMY" })
SCENES.DAYDREAM = act("IDLE 5", { [0.5] = "IMAGINE", [3.5] = "FLOWER" })
SCENES.GIGGLE = act("LAUGH 2.5", { [0] = "LAUGH" })
SCENES.REMEMBER = act("CONFUSION 2.4 SURPRISE 1.2", { [0] = "QUESTION", [2.4] = "EXCLAMATION" })
SCENES.HUM = { { 0, "PLAY_EMOTION", "EMO_MUSIC", 1 } }
SCENES.DRILL = act("THRUST 1.36 SLASH 1.56 IDLE 1", { [3] = "SWEAT" })
SCENES.LIGHT_TRICK = act("CAST 2 PRIDE 2", { [2] = "STAR" })
SCENES.RATTLE = act("FEAR 1 WORKING 3.2 PRIDE 1.5", { [0] = "STRESS", [4.2] = "STAR" })
SCENES.TUMBLE = act("DOWN 2 STAND_UP 0.8 LAUGH 1", { [0.3] = "SURPRISE", [2.8] = "SWEAT" })
SCENES.PAPER_PLANE = act("SERIOUS 1.5 THROW 0.72 IDLE 2", { [2.3] = "FLOWER" })
SCENES.REHEARSE = act("PRIDE 2 WIN 3.2", { [0.5] = "MUSIC" })

-- In pairs
SCENES.CHAT = act("IDLE 2 LAUGH 1.5 IDLE 4", { [0] = "TALK", [4.5] = "TALK" })
SCENES.LISTEN = act("IDLE 4 SURPRISE 1.2 IDLE 2.3", { [2.2] = "LAUGH", [6] = "WARM" })
SCENES.TELL_A_JOKE = act("PRIDE 3 LAUGH 3", { [0] = "TALK", [3] = "LAUGH" })
SCENES.GET_THE_JOKE = act("IDLE 2 CONFUSION 1.6 LAUGH 2.4", { [2] = "QUESTION", [3.6] = "LAUGH" })
SCENES.QUARREL = act("HATE 3 SERIOUS 2.2 HATE 2", { [0] = "ANGRY", [4.8] = "ANNOY" })
SCENES.QUARREL_BACK = act("SURPRISE 1.2 HATE 4 DESPAIR 2", { [0] = "SURPRISE", [2] = "ANGRY", [5.5] = "GLOOMY" })
SCENES.WAVE = { { 0, "ANIMATION_SPINE", "SD_TOUCH", 1 }, { 0.3, "PLAY_EMOTION", "EMO_FLOWER", 1 } }
SCENES.SMILE_AT = { { 0, "PLAY_EMOTION", "EMO_HEART", 1 } }
SCENES.TRAIN = act("SERIOUS 2.2 THRUST 1.36 SERIOUS 2.2", { [0] = "TALK" })
SCENES.TRAIN_ALONG = act("IDLE 3 THRUST 1.36 TIRED 1.5", { [4.4] = "SWEAT" })
SCENES.POUR_TEA = act("WORKING 3.2 IDLE 2.5", { [0] = "TALK", [3.2] = "WARM" })
SCENES.TAKE_TEA = act("TIRED 3 WIN 1.6 IDLE 1.2", { [0] = "GLOOMY", [3] = "HEART" })
SCENES.GIVE_ORDERS = act("SERIOUS 4.4", { [0] = "TALK", [2.4] = "EXCLAMATION" })
SCENES.GRUMBLE = act("HATE 2 DESPAIR 2.6", { [0.5] = "ANNOY", [2.6] = "STRESS" })
SCENES.SING = act("WIN 6.4", { [0] = "MUSIC", [3.5] = "MUSIC" })
SCENES.APPLAUD = act("IDLE 2.4 LAUGH 1.5 WIN 2.6", { [0.6] = "WARM", [4] = "STAR" })

-- On the way
local function run(speed, pace)
    return {
        { 0, "INVERT_MODEL_X_BY_DIRECTION", "", 0, true },
        { 0, "ANIMATION_NAME_SPINE", "RUN", pace, true },
        { 0, "SET_ABSOLUTE_MOVE_SPEED", "", speed },
    }
end
SCENES.OFFICE_RUN = run(330, 1.2)
SCENES.OFFICE_RUN_FAST = run(420, 1.5)

-- Whoever vanishes changes his place while nobody sees him.
SCENES.OFFICE_VANISH = {
    { 0, "SET_MOVE_SPEED", "", 0 },
    { 0, "ANIMATION_ANIMATOR", "VANISH", 1 },
    { 0, "ANIMATION_NAME_SPINE", "IDLE", 1, true },
    { 0.55, "SET_POSITION", "", 1 },
    { 1.1, "NO_EVENT" },
}
SCENES.OFFICE_CLIMB = {
    { 0, "INVERT_MODEL_X_BY_DIRECTION", "", 0, true },
    { 0, "ANIMATION_NAME_SPINE", "RUN", 1, true },
    { 0, "ANIMATION_ANIMATOR", "HOP", 1 },
    { 0, "SET_MOVE_SPEED", "", 1.45 },
}

ANIMATION_EVENT_TEMPLET = {}

for name, steps in pairs(SCENES) do
    for _, step in ipairs(steps) do
        table.insert(ANIMATION_EVENT_TEMPLET, {
            m_AniEventStrID = name, m_StartTime = step[1], m_AniEventType = step[2],
            m_StrValue = step[3], m_FloatValue = step[4], m_BoolValue = step[5], m_FloatValue2 = step[6],
        })
    end
end
