-- What goes on now, with its banner in the lobby. New companies have these for their first weeks.
local function welcome(id, days, type, image, name, shortcut, place, page)
    return {
        m_EventID = id,
        m_EventType = type,
        m_OrderList = id,
        m_EventTabImage = image,
        m_EventTabDesc = "SI_EVENT_" .. name .. "_TITLE",
        m_EventHelpDesc = "SI_EVENT_" .. name .. "_DESC",
        m_EventBannerPrefabName = page or "EVENT_" .. name,
        m_ShortCutType = shortcut and "SHORTCUT_" .. shortcut,
        m_ShortCut = place,
        m_DateStrID = "INTERVAL_PERMANENT",
        m_LobbyBannerText = "SI_EVENT_" .. name .. "_LABEL",
        m_LobbyBannerType = type == "CONTRACT" and "LIMITED" or "BASIC",
        m_UnlockReqType = "SURT_NEWBIE_USER",
        m_UnlockReqValue = days,
    }
end

-- A game with a page of its own. It shows once the server opens the tag of its type, such as BINGO_EVENT.
local function game(id, type, name, interval)
    local row = welcome(id, nil, type, "EVENT_" .. name, name)
    row.m_OpenTag, row.m_DateStrID, row.m_UnlockReqType, row.m_LobbyBannerText = type .. "_EVENT", interval, nil, nil
    return row
end

-- The kill count of the same id.
local moths = game(1, "KILLCOUNT", "MOTH_SEASON", "INTERVAL_THIS_MONTH")
moths.m_OpenTag = "KILL_COUNT_EVENT"

-- Its page says what it is about, and the button with the question mark how it goes.
local windows = game(11, "BINGO", "WINDOW_BINGO", "INTERVAL_THIS_MONTH")
windows.m_EventHelpDesc = "SI_EVENT_WINDOW_BINGO_HELP"

-- Missions need no tag of their own.
local function missions(id, type, name)
    local row = game(id, type, name, "INTERVAL_THIS_MONTH")
    row.m_OpenTag = nil
    return row
end

-- The guest of the season pass has an event of her own, or his, as long as the pass runs.
local function guest(pass, name)
    local row = missions(20 + pass, "MISSION", name)
    row.m_DateStrID = "INTERVAL_PASS_" .. pass
    return row
end

-- The lobby points at the first of these that is not finished, and tells how long it lasts when something waits there.
local NOTICES = { [3] = "GIFT", [11] = "GRID", [14] = "CLOCK", [16] = "FLAME" }

-- The regional publisher's edition knows the page by its name; no other one shows it.
local follow = missions(31, "SIMPLE", "HARBOUR_RADIO")
follow.m_EventBannerPrefabName = "EVENT_S_FOLLOW_WECHAT_01"

-- What publishers add for their players. The server opens the tags for their accounts only.
local stickers = missions(32, "KAKAOEMOTE", "STICKER_SHEET")
stickers.m_OpenTag, stickers.m_ShortCut = "STICKER_SHEET_EVENT", "https://messenger.veltrane.example/stickers?player={user-id}"
local receipts = missions(33, "SIMPLE", "OLD_RECEIPTS")
receipts.m_OpenTag, receipts.m_DateStrID = "OLD_RECEIPTS_EVENT", "INTERVAL_ENDLESS"

EVENT_TAB_TEMPLET = {
    moths,
    welcome(4, 14, "CONTRACT", "EVENT_MOONLIT_VANGUARD", "MOONLIT_VANGUARD", "UNIT_CONTRACT", "301", "BANNER_CONTRACT_FIRST_SQUAD"),
    welcome(2, 28, "SIMPLE", "EVENT_CITY_LIGHTS", "CITY_LIGHTS", "OPERATION"),
    welcome(3, 7, "MISSION", "EVENT_FIRST_OPERATIONS", "FIRST_OPERATIONS"),
    windows,
    game(12, "BAR", "LAST_ORDERS", "INTERVAL_THIS_MONTH"),
    game(13, "RACE", "ROOFTOP_RUN", "INTERVAL_THIS_WEEK"),
    missions(14, "ONTIME", "NIGHT_SHIFT"),
    missions(16, "MISSION_ROW", "LANTERN_WALK"),
    guest(1, "EVENING_EDITION"), guest(2, "HIGH_WATER"), guest(3, "HOUSE_CALLS"),
    follow, stickers, receipts,
}

for _, row in ipairs(EVENT_TAB_TEMPLET) do
    if NOTICES[row.m_EventID] then
        row.m_LobbyButtonImage, row.m_LobbyButtonString = "kit@ICON_" .. NOTICES[row.m_EventID], "SI_LOBBY_TIME_LEFT"
    end
end
