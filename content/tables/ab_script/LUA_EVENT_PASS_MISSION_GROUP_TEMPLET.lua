-- A week that no row names has the rows of the week named last. Only daily pools may be larger than their slots: those can be exchanged.
EVENT_PASS_MISSION_GROUP_TEMPLET = {
    { MissionGroupID = 1, GroupEnum = "Daily", EventMissionWeek = { 1 }, MissionSlotIndex = { 1, 2 }, MissionID = { 30001, 30002, 30008 } },
    { MissionGroupID = 1, GroupEnum = "Daily", EventMissionWeek = { 1 }, MissionSlotIndex = { 3, 4, 5 }, MissionID = { 30003, 30004, 30005, 30006, 30007 } },
    -- The first and the last week of a month may have one day, so what takes several is asked only in the second and the fourth.
    { MissionGroupID = 2, GroupEnum = "Weekly", EventMissionWeek = { 1, 3, 5, 6 }, MissionSlotIndex = { 1, 2, 3, 4, 5, 6 },
        MissionID = { 30101, 30103, 30104, 30106, 30108, 30109 } },
    { MissionGroupID = 2, GroupEnum = "Weekly", EventMissionWeek = { 2, 4 }, MissionSlotIndex = { 1, 2, 3, 4, 5, 6 },
        MissionID = { 30101, 30102, 30103, 30105, 30107, 30108 } },
}
