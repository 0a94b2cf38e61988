-- The steps of each run, in the order of this file. Their dungeons belong to no stage.
PHASE_ORDER_TEMPLET = {
    { m_PhaseGroupID = 1, m_PhaseOrder = 1, m_PhaseTime = 180, m_DungeonStrID = "ZVM_DUNGEON_WAY_HOME_1" },
    { m_PhaseGroupID = 1, m_PhaseOrder = 2, m_PhaseTime = 240, m_DungeonStrID = "ZVM_DUNGEON_WAY_HOME_2" },
}
