-- The smith of the factory. What the clips say stands in texts/npc.tsv.
m_dicNPCTemplet = {
    { m_ActionType = "START", m_AnimationName = "START", m_VoiceFileName = "NPC_FACTORY_START" },
    { m_ActionType = "START", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_FACTORY_START_2" },
    { m_ActionType = "TOUCH", m_AnimationName = "TOUCH2", m_VoiceFileName = "NPC_FACTORY_TOUCH" },
    { m_ActionType = "TOUCH", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_FACTORY_TOUCH_2" },
    { m_ActionType = "IDLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_FACTORY_IDLE", m_ConditionType = "IDLE_TIME", m_ConditionValue = 40 },
    { m_ActionType = "THANKS", m_AnimationName = "THANKS", m_VoiceFileName = "NPC_FACTORY_THANKS", m_ActionCoolTime = 8 },
    { m_ActionType = "ITEM_CRAFT_START", m_AnimationName = "START", m_VoiceFileName = "NPC_FACTORY_ITEM_CRAFT_START", m_ActionCoolTime = 8 },
    { m_ActionType = "ITEM_CRAFT_COMPLETE", m_AnimationName = "PRIDE", m_VoiceFileName = "NPC_FACTORY_ITEM_CRAFT_COMPLETE", m_ActionCoolTime = 8 },
    { m_ActionType = "ITEM_ENHANCE", m_AnimationName = "LAUGH", m_VoiceFileName = "NPC_FACTORY_ITEM_ENHANCE", m_ActionCoolTime = 8 },
    { m_ActionType = "ITEM_TUNING", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_FACTORY_ITEM_TUNING", m_ActionCoolTime = 8 },
    { m_ActionType = "ITEM_RECYCLE", m_AnimationName = "SERIOUS", m_VoiceFileName = "NPC_FACTORY_ITEM_RECYCLE", m_ActionCoolTime = 8 },
}
