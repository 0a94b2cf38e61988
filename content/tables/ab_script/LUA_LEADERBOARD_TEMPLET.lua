-- The criteria say which ranking of a kind: the palace, the stage, or the guilds' co-op season (1 is the ranking by level).
LEADERBOARD_TEMPLET = {}

for id, board in ipairs {
    { "ACHIEVE", 0, "ICON_MEDAL" },
    { "FIERCE", 0, "ICON_SKULL" },
    { "GUILD", 1, "ICON_GUILD" },
} do
    LEADERBOARD_TEMPLET[id] = {
        m_BoardID = id,
        m_BoardTab = "BT_" .. board[1],
        m_BoardTabSubIndex = 0,
        m_BoardCriteria = board[2],
        m_BoardTabIcon = board[3],
        m_OrderList = id,
        m_LayoutType = "TOP_3_AND_RANKING",
        m_BoardTabName = "SI_BOARD_" .. board[1],
        m_BoardTitle = "SI_BOARD_" .. board[1],
        m_BoardDesc = "SI_BOARD_" .. board[1] .. "_DESC",
    }
end
