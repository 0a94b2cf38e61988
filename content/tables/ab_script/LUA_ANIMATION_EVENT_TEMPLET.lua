-- Small scripted scenes of figures on screens. A step is { seconds, kind, text, number, switch, second number }.

local SCENES = {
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
