-- The guide of dives. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_DIVE_START" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH", m_VoiceFileName = "NPC_DIVE_TOUCH" },
    { m_ActionType = "IDLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_DIVE_IDLE", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
    { m_ActionType = "DIVE_START", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_DIVE_DIVE_START", m_ActionCoolTime = 8 },
    { m_ActionType = "SELECT_RED", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_DIVE_SELECT_RED", m_ActionCoolTime = 8 },
    { m_ActionType = "SELECT_PURPLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_DIVE_SELECT_RED", m_ActionCoolTime = 8 },
    { m_ActionType = "SELECT_YELLOW", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_DIVE_SELECT_RED", m_ActionCoolTime = 8 },
    { m_ActionType = "SELECT_WHITE", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_DIVE_SELECT_WHITE", m_ActionCoolTime = 8 },
    { m_ActionType = "SELECT_CORE", m_AnimationName = "SURPRISE", m_VoiceFileName = "NPC_DIVE_SELECT_CORE", m_ActionCoolTime = 8 },
}
