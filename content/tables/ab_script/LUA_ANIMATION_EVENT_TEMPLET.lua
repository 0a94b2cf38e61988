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
    },
    CHEER = {
        { 0, "ANIMATION_NAME_SPINE", "WIN", 1 },
        { 0.3, "EFFECT_SPAWN_FOLLOW", "ab_fx_common@SPARKLE@BIP01_HEAD", 0, false, 1 },
    },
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
