-- The lists of missions. Those of the guide are worked through in the order of their ids.
MissionTabTemplet = {
    { m_TabID = 1, m_MissionTab = "TUTORIAL", m_Visible = false },
    { m_TabID = 2, m_MissionTab = "REPEAT_DAILY", m_MissionTabDesc = "SI_MISSION_TAB_DAILY" },
    { m_TabID = 3, m_MissionTab = "REPEAT_WEEKLY", m_MissionTabDesc = "SI_MISSION_TAB_WEEKLY" },
    { m_TabID = 4, m_MissionTab = "ACHIEVE", m_MissionTabDesc = "SI_MISSION_TAB_ACHIEVE" },
    { m_TabID = 5, m_MissionTab = "GUILD", m_MissionTabDesc = "SI_MISSION_TAB_GUILD", m_Visible = false,
        m_UnlockReqType1 = "SURT_GUILD_LEVEL", m_UnlockReqValue1 = 1 },
    { m_TabID = 6, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_MISSION_TAB_FIRST_WEEK", m_NewbieDate = 7, m_DateStrID = "INTERVAL_PERMANENT" },
    { m_TabID = 11, m_MissionTab = "EVENT", m_MissionTabDesc = "SI_EVENT_WINDOW_BINGO_TITLE", m_Visible = false },
    { m_TabID = 20, m_MissionTab = "POINT_EXCHANGE", m_MissionTabDesc = "SI_SHOP_TAB_FESTIVAL", m_Visible = false },
    { m_TabID = 30, m_MissionTab = "EVENT_PASS", m_MissionTabDesc = "SI_EVENT_PASS_LONG_NIGHT_TITLE", m_Visible = false },
    { m_TabID = 40, m_MissionTab = "MENTORING", m_Visible = false, m_DateStrID = "INTERVAL_PERMANENT" },
    { m_TabID = 101, m_MissionTab = "COMBINE_GUIDE_MISSION", m_MissionTabDesc = "SI_MISSION_TAB_GUIDE_1", m_firstMissionID = 10101, m_completeMissionID = 10104 },
    { m_TabID = 102, m_MissionTab = "COMBINE_GUIDE_MISSION", m_MissionTabDesc = "SI_MISSION_TAB_GUIDE_2", m_firstMissionID = 10201, m_completeMissionID = 10203,
        m_VisibleWhenLocked = true, m_UnlockReqType1 = "SURT_MISSION_CLEAR", m_UnlockReqValue1 = 10104 },
}
