-- The professor of the laboratory. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_LAB_START" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH2", m_VoiceFileName = "NPC_LAB_TOUCH" },
    { m_ActionType = "TOUCH", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_LAB_TOUCH_2" },
    { m_ActionType = "IDLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_LAB_IDLE", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
    { m_ActionType = "THANKS", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_LAB_THANKS", m_ActionCoolTime = 8 },
    { m_ActionType = "TRAINING_COUNTER", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_LAB_TRAINING_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "TRAINING_SOLDIER", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_LAB_TRAINING_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "TRAINING_MECHANIC", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_LAB_TRAINING_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "ENHANCE_COUNTER", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_LAB_ENHANCE_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "ENHANCE_SOLDIER", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_LAB_ENHANCE_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "ENHANCE_MECHANIC", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_LAB_ENHANCE_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "MATERIAL_AUTO_SELECT", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_LAB_ENHANCE_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "LIMIT_BREAK_COUNTER", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_LAB_LIMIT_BREAK_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "LIMIT_BREAK_SOLDIER", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_LAB_LIMIT_BREAK_COUNTER", m_ActionCoolTime = 8 },
    { m_ActionType = "LIMIT_BREAK_MECHANIC", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_LAB_LIMIT_BREAK_COUNTER", m_ActionCoolTime = 8 },
}
