-- Operations on a map of tiles. Each map is a file of ab_script_warfare_map_templet_all.
m_dicZVMWarfareTemplet = {
    {
        m_WarfareID = 7001, m_WarfareStrID = "ZVM_WARFARE_CANAL_DISTRICT", m_WarfareName = "SI_WARFARE_CANAL_DISTRICT",
        m_WarfareMapStrID = "ZVM_WARFARE_MAP_CANAL_DISTRICT", m_WarfareLevel = 20, m_UserTeamCount = 2, m_bFriendSummon = true,
        m_WFLoseCondition = "WFC_PHASE", m_WFLoseValue = 12,
        m_WFMissionType_1 = "WFMT_ALLKILL", m_WFMissionType_2 = "WFMT_PHASE", m_WFMissionValue_2 = 6,
        m_RewardUserEXP = 120, m_RewardCredit_Min = 4000, m_RewardCredit_Max = 5000,
        m_RewardGroupID_1 = 3, m_fRewardRate_1 = 4000, m_ContainerGroupID = 2,
    },
}
