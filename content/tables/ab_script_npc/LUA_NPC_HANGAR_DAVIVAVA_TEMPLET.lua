-- The engineer of the hangar. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_HANGAR_START" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH", m_VoiceFileName = "NPC_HANGAR_TOUCH" },
    { m_ActionType = "TOUCH", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_HANGAR_TOUCH_2" },
    { m_ActionType = "IDLE", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_HANGAR_IDLE", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
    { m_ActionType = "SHIP_CRAFT_START", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_HANGAR_SHIP_CRAFT_START", m_ActionCoolTime = 8 },
    { m_ActionType = "SHIP_UPGRADE", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_HANGAR_SHIP_CRAFT_START", m_ActionCoolTime = 8 },
    { m_ActionType = "THANKS", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_HANGAR_SHIP_CRAFT_START", m_ActionCoolTime = 8 },
    { m_ActionType = "SHIP_DIVISION", m_AnimationName = "DESPAIR", m_VoiceFileName = "NPC_HANGAR_SHIP_DIVISION", m_ActionCoolTime = 8 },
    { m_ActionType = "SHIP_GET_ASSAULT", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_HANGAR_SHIP_GET_ASSAULT", m_ActionCoolTime = 8 },
    { m_ActionType = "SHIP_GET_HEAVY", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_HANGAR_SHIP_GET_ASSAULT", m_ActionCoolTime = 8 },
    { m_ActionType = "SHIP_GET_CRUISER", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_HANGAR_SHIP_GET_ASSAULT", m_ActionCoolTime = 8 },
    { m_ActionType = "SHIP_GET_SPECIAL", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_HANGAR_SHIP_GET_ASSAULT", m_ActionCoolTime = 8 },
}
