-- A week that no row names has the rows of the week named last. Only daily pools may be larger than their slots.
EVENT_PASS_MISSION_GROUP_TEMPLET = {
    { MissionGroupID = 1, GroupEnum = "Daily", EventMissionWeek = { 1 }, MissionSlotIndex = { 1, 2 }, MissionID = { 30001, 30002, 30003 } },
    { MissionGroupID = 2, GroupEnum = "Weekly", EventMissionWeek = { 1 }, MissionSlotIndex = { 1, 2 }, MissionID = { 30101, 30102 } },
}
