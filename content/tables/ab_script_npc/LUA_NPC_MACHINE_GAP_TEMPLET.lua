-- The filing automaton of the personnel office. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_PERSONNEL_START" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH2", m_VoiceFileName = "NPC_PERSONNEL_TOUCH" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH", m_VoiceFileName = "NPC_PERSONNEL_TOUCH_2" },
    { m_ActionType = "IDLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_PERSONNEL_IDLE", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
    { m_ActionType = "THANKS", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_PERSONNEL_THANKS", m_ActionCoolTime = 8 },
    { m_ActionType = "CONTRACT_START", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_PERSONNEL_THANKS", m_ActionCoolTime = 8 },
    { m_ActionType = "SELECT_NEGOTIATE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_PERSONNEL_SELECT_NEGOTIATE", m_ActionCoolTime = 8 },
    { m_ActionType = "DISMISSAL_SELECT", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_PERSONNEL_DISMISSAL_SELECT", m_ActionCoolTime = 8 },
    { m_ActionType = "DISMISSAL_RESULT", m_AnimationName = "DESPAIR", m_VoiceFileName = "NPC_PERSONNEL_DISMISSAL_RESULT", m_ActionCoolTime = 8 },
}
