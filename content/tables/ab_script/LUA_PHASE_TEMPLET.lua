-- Stages that are fought as several dungeons in a row. The rows of LUA_PHASE_ORDER_TEMPLET say which.
PHASE_TEMPLET = {
    { m_PhaseID = 1, m_PhaseGroupID = 1, m_PhaseStrID = "ZVM_PHASE_LONG_WAY_HOME", m_PhaseName = "SI_PHASE_LONG_WAY_HOME_NAME",
        m_PhaseDesc = "SI_PHASE_LONG_WAY_HOME_DESC", m_PhaseIcon = "TOLL_KEEPER", m_PhaseLevel = 36,
        m_Intro = "ab_loading@PHASE_TRANSITION", m_Outro = "ab_loading@PHASE_TRANSITION", m_DGMissionType_1 = "DGMT_SHIP_HP_DAMAGE", m_DGMissionValue_1 = 30,
        m_DGMissionType_2 = "DGMT_TIME", m_DGMissionValue_2 = 300, m_RewardUserEXP = 480, m_RewardUnitEXP = 2100,
        m_RewardCredit_Min = 4400, m_RewardCredit_Max = 5500, m_RewardGroupID_1 = 4, m_fRewardRate_1 = 5000 },
}
