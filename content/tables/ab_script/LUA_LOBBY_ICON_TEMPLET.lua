-- Small icons in the lobby, in the order of their numbers.
-- What LUA_CONTENTS_UNLOCK_TEMPLET opens at a level is locked here until then, too.
local function always(id, shortcut, parameter, name, level)
    return {
        IDX = id,
        m_ShortCutType = shortcut,
        m_ShortCut = parameter,
        m_LobbyIconName = "LOBBY_ICON_" .. name,
        m_LobbyIconDesc = "SI_LOBBY_ICON_" .. name,
        m_StartTime = "2020-01-01 04:00:00",
        m_EndTime = "2099-01-01 04:00:00",
        m_UnlockReqType = level and "SURT_PLAYER_LEVEL",
        m_UnlockReqValue = level,
    }
end

LOBBY_ICON_TEMPLET = {
    always(1, "SHORTCUT_PT_EXCHANGE", "", "MARKET"),
    always(2, "SHORTCUT_GUIDE", "ARTICLE_SYSTEM_LOBBY", "HANDBOOK"),
    always(3, "SHORTCUT_TRIM", "", "TRIM", 40),
    always(4, "SHORTCUT_FIERCE", "", "HUNT", 35),
    always(5, "SHORTCUT_SHADOW_PALACE", "", "PALACE", 23),
    always(6, "SHORTCUT_DIVE", "", "DIVE", 20),
}
