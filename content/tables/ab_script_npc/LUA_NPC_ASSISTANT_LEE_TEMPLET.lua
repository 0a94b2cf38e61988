-- The professor's assistant. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_ASSISTANT_START" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH2", m_VoiceFileName = "NPC_ASSISTANT_TOUCH" },
    { m_ActionType = "TOUCH", m_AnimationName = "DESPAIR", m_VoiceFileName = "NPC_ASSISTANT_TOUCH_2" },
}
