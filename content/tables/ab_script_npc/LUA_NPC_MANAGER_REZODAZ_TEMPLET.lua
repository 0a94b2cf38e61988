-- The manager of the headquarters. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "ENTER_BASE", m_AnimationName = "START", m_VoiceFileName = "NPC_MANAGER_ENTER_BASE" },
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_MANAGER_ENTER_BASE" },
    { m_ActionType = "ENTER_BASE", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_MANAGER_ENTER_BASE_2" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH", m_VoiceFileName = "NPC_MANAGER_TOUCH" },
    { m_ActionType = "TOUCH", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_MANAGER_TOUCH_2" },
    { m_ActionType = "IDLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_MANAGER_IDLE", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
    { m_ActionType = "ENTER_PROFILE", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_MANAGER_ENTER_PROFILE", m_ActionCoolTime = 8 },
    { m_ActionType = "PROFILE_CAPTAIN", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_MANAGER_ENTER_PROFILE", m_ActionCoolTime = 8 },
    { m_ActionType = "PROFILE_CAPTAIN_SUB", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_MANAGER_ENTER_PROFILE", m_ActionCoolTime = 8 },
    { m_ActionType = "ENTER_CONTRACT", m_AnimationName = "START", m_VoiceFileName = "NPC_MANAGER_ENTER_CONTRACT", m_ActionCoolTime = 8 },
    { m_ActionType = "ENTER_CONTRACT_PROGRESS", m_AnimationName = "START", m_VoiceFileName = "NPC_MANAGER_ENTER_CONTRACT", m_ActionCoolTime = 8 },
    { m_ActionType = "ENTER_CONTRACT_COMPLETE", m_AnimationName = "START", m_VoiceFileName = "NPC_MANAGER_ENTER_CONTRACT", m_ActionCoolTime = 8 },
}
