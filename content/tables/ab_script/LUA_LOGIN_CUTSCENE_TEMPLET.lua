-- Cutscenes that greet a player at home, each once.
m_LoginCutSceneTemplet = {
    { m_Key = 1, m_DateStrID = "INTERVAL_PERMANENT", m_CutSceneStrID = "CUTSCENE_EVENING_POST", m_CondType = "DungeonClear", m_CondValue = "ZVM_DUNGEON_TOLL_BRIDGE" },
}
