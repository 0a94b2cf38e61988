-- The woman at the front desk. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_DESK_START" },
    { m_ActionType = "LOBBY_CONNECT", m_AnimationName = "START", m_VoiceFileName = "NPC_DESK_START", m_ActionCoolTime = 8 },
    { m_ActionType = "LOBBY_RETURN", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_DESK_LOBBY_RETURN", m_ActionCoolTime = 8 },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH", m_VoiceFileName = "NPC_DESK_TOUCH" },
    { m_ActionType = "LOBBY_MAIL", m_AnimationName = "START", m_VoiceFileName = "NPC_DESK_LOBBY_MAIL", m_ActionCoolTime = 8 },
    { m_ActionType = "LOBBY_MISSION_COMPLETE", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_DESK_LOBBY_MISSION_COMPLETE", m_ActionCoolTime = 8 },
    { m_ActionType = "LOBBY_MISSION_COMPLETE_EXPLORE", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_DESK_LOBBY_MISSION_COMPLETE", m_ActionCoolTime = 8 },
}
