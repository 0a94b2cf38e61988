-- Four tiles of a board are marked by the missions of its tab; the others are drawn.
EVENT_BINGO_TEMPLET = {
    { m_EventID = 11, m_BingoSize = 5, m_BingoTryItemID = 601, m_BingoTryItemValue = 20, m_BingoSpecialTryRequireCnt = 5,
        m_BingoCompletRewardGroupID = 1, m_BingoMissionTabID = 11 },
}
