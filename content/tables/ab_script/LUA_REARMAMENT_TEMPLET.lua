-- Recipes that turn a unit into the next form of its line. A recipe has the id of the unit that it makes.
REARMAMENT_TEMPLET = {
    {
        m_RearmID = 1002,
        m_RearmStringID = "REARM_MAREN_LAST_TRAIN",
        m_OpenTag = "",
        m_RearmColor = "#4CC9F0",
        m_BaseUnitID = 1001,
        m_RearmTargetUnitID = 1001,
        m_RearmUnitID = 1002,
        m_RearmGrade = 1,
        m_RearmUseItemID1 = 1,
        m_RearmUseItemValue1 = 2000000,
        m_RearmUseItemID2 = 1018,
        m_RearmUseItemValue2 = 60,
        m_RearmUseItemID3 = 1019,
        m_RearmUseItemValue3 = 20,
    },
}
