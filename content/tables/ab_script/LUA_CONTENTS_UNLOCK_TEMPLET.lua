-- What opens as the company grows. What has no row is open from the start too, but never marked as having news.
local CONTENTS = {
    { "BATTLE_2X", 3, "ICON_SPEED" },
    { "FRIENDS", 3, "ICON_FRIENDS" },
    { "DAILY", 4, "ICON_CALENDAR" },
    { "BASE_FACTORY", 5, "ICON_FORGE" },
    { "SUPPLY_MISSION", 6, "ICON_BOX" },
    { "OFFICE", 8, "ICON_BUILDING" },
    { "HANGER_SHIPBUILD", 8, "ICON_OPERATION" },
    { "WORLDMAP", 10, "ICON_WORLD" },
    { "LAB_LIMITBREAK", 10, "ICON_RESEARCH" },
    { "LEADERBOARD", 10, "ICON_RANK" },
    { "PVP", 12, "ICON_TROPHY" },
    { "OPERATOR", 12, "ICON_UNITS" },
    { "GUILD", 15, "ICON_GUILD" },
    { "PERSONNAL_SCOUT", 15, "ICON_SEARCH" },
    { "SIDESTORY", 18, "ICON_BOOK" },
    { "DIVE", 20, "ICON_DIVE" },
    { "CHALLENGE", 22, "ICON_FLAME" },
    { "SHADOW_PALACE", 23, "ICON_EYE" },
    { "PERSONNAL_LIFETIME", 30, "ICON_HEART" },
    { "GUILD_DUNGEON", 30, "ICON_SKULL" },
    { "FIERCE", 35, "ICON_TARGET" },
    { "DIMENSION_TRIM", 40, "ICON_GRID" },
    { "REARM", 50, "ICON_POWER" },
    { "EXTRACT", 50, "ICON_SHARE" },
}

-- The picture behind the announcement.
local ROOMS = {
    BASE_FACTORY = "WORKSHOP", HANGER_SHIPBUILD = "HANGAR", LAB_LIMITBREAK = "LAB", REARM = "LAB", EXTRACT = "LAB",
    PERSONNAL_SCOUT = "PERSONNEL", PERSONNAL_LIFETIME = "PERSONNEL",
}

-- Some write to the company when they open, and enclose what the first visit takes: { item, count }. The text is SI_UNLOCK_OFFICE_MAIL.
local GIFTS = {
    OFFICE = { 8, 60 }, WORLDMAP = { 3, 30 }, DIVE = { 3, 60 }, SHADOW_PALACE = { 19, 3 }, PERSONNAL_LIFETIME = { 1024, 1 }, FIERCE = { 1033, 10 },
    DIMENSION_TRIM = { 1033, 10 },
}

CONTENTS_UNLOCK_TEMPLET = {}

-- For the server, which sends them.
OPENING_MAILS = {}

for i, content in ipairs(CONTENTS) do
    local gift = GIFTS[content[1]]
    CONTENTS_UNLOCK_TEMPLET[i] = {
        IDX = i,
        eContentsType = content[1],
        m_ContentsValue = 0,
        m_UnlockReqType = "SURT_PLAYER_LEVEL",
        m_UnlockReqValue = content[2],
        m_PopupTitle = "SI_UNLOCK_" .. content[1] .. "_TITLE",
        m_PopupDesc = "SI_UNLOCK_" .. content[1] .. "_DESC",
        m_PopupImage = "ab_ui_rooms@" .. (ROOMS[content[1]] or "HALL"),
        m_PopupIconAssetBundleName = "kit",
        m_PopupIconImage = content[3],
    }
    if gift then
        table.insert(OPENING_MAILS, { m_Level = content[2], m_MailTitle = "SI_UNLOCK_" .. content[1] .. "_TITLE", m_MailDesc = "SI_UNLOCK_" .. content[1] .. "_MAIL",
            m_ItemID = gift[1], m_ItemCount = gift[2] })
    end
end

local function add(content, value, condition, columns)
    local row = columns or {}
    row.IDX, row.eContentsType, row.m_ContentsValue = #CONTENTS_UNLOCK_TEMPLET + 1, content, value
    row.m_UnlockReqType, row.m_UnlockReqValue = condition, row.m_UnlockReqValue or value
    table.insert(CONTENTS_UNLOCK_TEMPLET, row)
end

for _, content in ipairs { "LOBBY_SUBMENU", "CONTRACT", "BASE", "BASE_PERSONNAL" } do
    add(content, 0, "SURT_ALWAYS_UNLOCKED")
end

-- Whoever is new follows the story first. Its second act brings the events to the home screen.
add("LOBBY_EVENT", 0, "SURT_CLEAR_STAGE", { m_UnlockReqValue = 11305 })

-- Episodes and acts are named by their first stage, and open with it. They glow until the player has looked at them, and the list
-- of stages turns to a new act by itself. Only a new part of the main story is announced, and at its end what is left to do.
local function announced(content, stage, place, text, icon)
    local still = "AB_UI_ZVM_UI_CUTSCEN_BG_" .. place
    add(content, stage, "SURT_UNLOCK_STAGE", {
        m_PopupTitle = "SI_UNLOCK_" .. text .. "_TITLE", m_PopupDesc = "SI_UNLOCK_" .. text .. "_DESC", m_PopupImage = still .. "@" .. still,
        m_PopupIconAssetBundleName = "kit", m_PopupIconImage = icon,
    })
end
announced("EPISODE", 11401, "HARBOUR", "EPISODE", "ICON_BOOK")
announced("EPISODE", 11501, "TOWN_HALL", "EPISODE", "ICON_BOOK")
announced("ACT", 11551, "MORNING", "AFTER_STORY", "ICON_FLAME")
for _, stage in ipairs { 14101, 14201 } do add("EPISODE", stage, "SURT_UNLOCK_STAGE") end
for _, stage in ipairs { 11306, 11405, 11505, 11351, 11356, 11451, 11455, 11555 } do add("ACT", stage, "SURT_UNLOCK_STAGE") end

-- Whose personal case opens when they join. The first four are there from the beginning. The texts are those of all cases.
add("VELTRANECASE", 0, "SURT_ALWAYS_UNLOCKED", { m_PopupTitle = "SI_UNLOCK_VELTRANECASE_TITLE", m_PopupDesc = "SI_UNLOCK_VELTRANECASE_DESC" })
for _, unit in ipairs { 1006, 1013 } do
    add("VELTRANECASE_NEW_CHARACTER", unit, "SURT_UNIT_GET", { m_PopupTitle = "SI_UNLOCK_VELTRANECASE_TITLE", m_PopupImage = "ZVM_UI_CONTENTS_UNLOCK_VELTRANECASE" })
end

-- Where a store has the game, whoever has finished the first part of the story is asked what they think of it.
add("MARKET_REVIEW_REQUEST", 0, "SURT_CLEAR_STAGE", { m_UnlockReqValue = 11310 })
