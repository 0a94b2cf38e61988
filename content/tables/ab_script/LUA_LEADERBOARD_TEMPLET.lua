-- Each tab begins with a row of criteria 0. Where others follow, it is only their heading.
-- The criteria say which ranking of a kind: the palace, the stage, or the guilds' co-op season (1 is the ranking by level).
LEADERBOARD_TEMPLET = {}

local TABS = {
    ACHIEVE = { 10, "ICON_MEDAL", "POINTS" },
    TIMEATTACK = { 20, "ICON_CLOCK", "TIME" },
    SHADOW = { 30, "ICON_BELL", "TIME" },
    FIERCE = { 40, "ICON_SKULL", "POINTS" },
    GUILD = { 50, "ICON_GUILD", "POINTS" },
}

-- Boards with the same place within a tab stand for each other: the tab offers the first of them.
local function board(id, tab, place, criteria, text)
    table.insert(LEADERBOARD_TEMPLET, {
        m_BoardID = id,
        m_BoardTab = "BT_" .. tab,
        m_BoardTabSubIndex = place,
        m_BoardCriteria = criteria,
        m_BoardTabIcon = "kit@" .. TABS[tab][2],
        m_BoardBackgroundImg = "BOARD_" .. tab,
        m_OrderList = TABS[tab][1],
        m_LayoutType = "TOP_3_AND_RANKING",
        m_BoardTabName = "SI_BOARD_" .. text,
        m_BoardTitle = "SI_BOARD_" .. text,
        m_BoardDesc = "SI_BOARD_" .. text .. "_DESC",
        m_BoardPopupTitle = "SI_BOARD_" .. tab,
        m_BoardPopupName = "SI_BOARD_WINS_" .. TABS[tab][3],
        m_BoardPopupDesc = "SI_BOARD_" .. tab .. "_ABOUT",
    })
end

board(1, "ACHIEVE", 0, 0, "ACHIEVE")
board(4, "TIMEATTACK", 0, 0, "TIMEATTACK")
board(41, "TIMEATTACK", 1, 15103, "EXPRESS")
board(5, "SHADOW", 0, 0, "SHADOW")
board(51, "SHADOW", 1, 1001, "BELFRY")
board(52, "SHADOW", 2, 1002, "DOORS")
board(53, "SHADOW", 3, 1003, "THIRTEENTH_FLOOR")
board(2, "FIERCE", 0, 0, "FIERCE")
board(3, "GUILD", 0, 0, "GUILD")
board(31, "GUILD", 1, 1, "GUILD_LEVEL")

-- The co-op has one for each season of LUA_GUILD_SEASON_TEMPLET.
for season = 1, Seasons(91) do
    board(500 + season, "GUILD", 2, 100 + season, "GUILD_COOP")
end
