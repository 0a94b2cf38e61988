-- The list in which a unit's voice is listened to. Lines that a unit has no recording of are left out.
COLLECTION_VOICE_TEMPLET = {}

for index, line in ipairs {
    { "GET", "GET", "NORMAL" },
    { "HELLO", "LOBBY_CONNECT", "NORMAL" },
    { "TOUCH", "TOUCH", "NORMAL" },
    { "THANKS", "GROWTH_STATUS", "NORMAL" },
    { "READY", "BATTLE_READY", "BATTLE" },
    { "WARN", "WAVE_START", "BATTLE" },
    { "PUSH", "COMBO_COMPLETE", "BATTLE" },
    { "WAIT", "COST_LACK", "BATTLE" },
    { "WIN", "BATTLE_VICTORY", "BATTLE" },
    { "LOSE", "BATTLE_FAIL", "BATTLE" },
    { "LIFETIME", "LIFETIME_COMPLETE", "NORMAL" },
} do
    COLLECTION_VOICE_TEMPLET[index] = {
        IDX = index,
        m_VoicePostID = line[1],
        m_VoiceType = "VT_" .. line[2],
        m_VoiceCategory = line[3],
        m_VoiceButtonName = "SI_VOICE_LINE_" .. line[1],
        m_bVoiceCondLifetime = line[1] == "LIFETIME",
    }
end
