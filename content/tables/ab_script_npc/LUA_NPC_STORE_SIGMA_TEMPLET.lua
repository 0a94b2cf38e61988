-- The keeper of the guilds' shop, who has no voice.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START" },
    { m_ActionType = "TOUCH", m_AnimationName = "PRIDE" },
    { m_ActionType = "THANKS", m_AnimationName = "THANKS" },
    { m_ActionType = "IDLE", m_AnimationName = "SERIOUS", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
}
